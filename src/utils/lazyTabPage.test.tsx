import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { navigationReducer } from "@/framework/system/navigationReducer";
import { navChangeComponentId } from "@/framework/system/systemActions";
import { onNavigationEvent, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { lazyTabPage } from "./lazyTabPage";

const load = jest.fn(() => () => <Text>Inbox</Text>);

beforeEach(() => {
  resetForTests();
  load.mockClear();
  reducerRegistry.register("system", "navigation", navigationReducer);
  reducerRegistry.replaceReducers();
});

test("the page is evaluated when its tab first comes to the front", async () => {
  let componentId = "";
  onNavigationEvent("componentDidAppear", (event) => {
    componentId = event.componentId;
  });
  registerScreen("tab", () => () => null);
  const shown = setRoot({ stack: { children: [{ name: "tab" }] } });
  const Page = lazyTabPage(load);
  render(<Page componentId="Component1" />);
  expect(load).not.toHaveBeenCalled();
  await act(() => shown);
  expect([componentId, screen.queryAllByText("Inbox").length]).toEqual(["Component1", 1]);
});

test("a tab that mounts late, for lack of a network, shows its page if it's already in front", () => {
  store.dispatch(navChangeComponentId("Component7"));
  const Page = lazyTabPage(load);
  render(<Page componentId="Component7" />);
  expect(screen.queryAllByText("Inbox")).toHaveLength(1);
});
