import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import { deepLinkToPolicyList } from "./actions/deepLinkActions";
import { pressServiceIcon } from "./pressServiceIcon";

beforeEach(() => {
  resetForTests();
  reducerRegistry.replaceReducers();
});

test.each([
  ["the list of policies opens inside the app", "vivuzizersit://vimo-home/mypolicy?id=claims&label=Claims", true],
  [
    "the list of policies opens inside the app, even if its link is in capitals",
    "vivuzizersit://Vimo-Home/MyPolicy?id=claims&label=Claims",
    true,
  ],
  ["other services open through their links", "vivuzizersit://vimo-home/seeall", false],
])("%s", async (_name, link, isPolicyList) => {
  const dispatch = jest.spyOn(store, "dispatch").mockClear();
  pressServiceIcon("Component1", { id: "claims", link, title: "Claims" });
  await new Promise((resolve) => setTimeout(resolve));
  const opened = calls("links").map(({ args }) => args[0]);
  expect(opened).toEqual(isPolicyList ? [] : [link]);
  const action = deepLinkToPolicyList("Component1", link, "app");
  expect(dispatch.mock.calls.flat().filter(({ type }) => type === action.type)).toEqual(isPolicyList ? [action] : []);
});
