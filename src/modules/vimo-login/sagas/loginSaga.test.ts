import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { sagaRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { getSetting, setSetting } from "@/platform/device/nativeSettings";
import { simulate } from "@/platform/simulator";
import { welcomeScreenLoaded } from "../actions/welcomeActions";
import { loginSaga } from "./loginSaga";

const soon = () => new Promise((resolve) => setTimeout(resolve, 20));
const KEY = "jovDynamicLink";

beforeEach(() => {
  resetForTests();
  simulate({ buildSettings: { DYNAMIC_LINK_DOMAIN: "go.jov.example" } });
});
afterEach(() => jest.restoreAllMocks());

const campaign = "https://go.jov.example/x?utm_campaign=spring&utm_source=poster";

test.each([
  ["a campaign's", campaign, ["spring // poster // "], undefined],
  ["another site's", "https://evil.example/x", [], "https://evil.example/x"],
  ["an app's", "vava://go.jov.example/x", [], "vava://go.jov.example/x"],
])("%s link from before the installation, %s, is reported as %j", async (_whose, link, labels, left) => {
  await setSetting(KEY, link);
  const dispatch = jest.spyOn(store, "dispatch");
  sagaRegistry.register("vimo-login", "login", loginSaga);
  for (let times = 0; times < 2; times += 1) {
    store.dispatch(welcomeScreenLoaded());
    await soon();
  }
  const sent = dispatch.mock.calls.map(([action]) => action as { type: string; payload?: { eventLabel: string } });
  const reports = sent.filter(({ type }) => type === GOOGLE_ANALYTICS_EVENTS);
  expect(reports.map(({ payload }) => payload?.eventLabel)).toEqual(labels);
  expect(await getSetting(KEY).catch(() => undefined)).toBe(left);
});
