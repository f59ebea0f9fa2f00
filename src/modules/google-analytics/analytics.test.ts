import * as types from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { reportScreenView } from "@/framework/system/stateActions";
import { calls } from "@/platform/simulator";
import { firebaseAnalyticsEvent, getPreviousScreeName } from "@/src/shared/analytics/actions/analyticsEvents";
import { recordPreviousScreen } from "@/src/shared/analytics/actions/configActions";
import { getFirebaseAppId, getMaskPnPattern } from "@/src/shared/analytics/selectors";
import type { AnalyticsConfig } from "@/src/shared/analytics/types";
import { moduleList } from "../moduleList";
import { initialConfig } from "./initialConfig";

const settled = () => new Promise((resolve) => setTimeout(resolve, 5));
const load = (config: AnalyticsConfig = {}) =>
  loadModules({ modules: { "google-analytics": { ...initialConfig, appId: "app", ...config } } });

/** Returns the name and the parameters of each event that analytics received. */
const events = () => calls("analytics").map(({ args }) => args as [string, Record<string, unknown>]);
const sent = async (params: Record<string, unknown>) => {
  store.dispatch(firebaseAnalyticsEvent({ event: "test", params }));
  await settled();
  return events().at(-1)?.[1];
};
const view = async (screen: string) => {
  store.dispatch(reportScreenView({ screen }));
  await settled();
};

beforeEach(() => {
  resetForTests();
  setModuleList(moduleList);
  return load();
});

test("screen views contain the names of the screen and of the one with the last reported press", async () => {
  await view("system/beforeLogin");
  store.dispatch(recordPreviousScreen({ label: "Enquiry", screenId: "system/beforeLogin" }));
  // The customer closes what the press has opened, and is back on the same screen. This isn't reported.
  await view("system/beforeLogin");
  await view("system/supportScreen");
  await view("vimo-eb/home");
  expect(events().map(([name, params]) => [name, params.previous_screen, params.screen_name])).toEqual([
    ["screen_view", "", "en/M/PreLogin"],
    ["screen_view", "en/M/PreLogin", "en/M/PreLogin/Enquire"],
    ["screen_view", "en/M/PreLogin", "vimo-eb/home"],
  ]);
  // Events write the language with a capital letter.
  expect(await getPreviousScreeName()).toBe("En/M/PreLogin");
});

test.each([
  ["without an app id", { appId: "" }, "vimo-eb/home"],
  ["for an excluded screen", {}, "live-chat-button/webView"],
  ["for a page without a path", {}, ""],
])("no screen view is sent %s", async (_what, config, screen) => {
  await load(config);
  await view(screen);
  expect(events()).toEqual([]);
});

test("web pages report their path without /mob and without policy numbers", async () => {
  await view("/en/mob/claims/12345678AB");
  expect(events()[0]?.[1].screen_path).toBe("/en/claims/XXXXXXXXXX");
});

const numbers = "123-1234567 12345678AB AB123456 A1234567";
const masked = "XXXXXXXXXXX XXXXXXXXXX XXXXXXXX XXXXXXXX";

test.each([
  ["policy numbers", { text: numbers }, { text: masked }],
  ["policy numbers in addresses", { link: "?url=a%3D12345678AB" }, { link: "?url=a%3DXXXXXXXXXX" }],
  ["policy numbers in lists", { items: [{ id: "12345678" }] }, { items: [{ id: "XXXXXXXX" }] }],
  ["values that are named as tokens or codes", { accessToken: "a", code: "b" }, { accessToken: "XXX", code: "XXX" }],
  ["codes in addresses", { link: "https://a.hk/?code=a" }, { link: "https://a.hk/?code=XXX" }],
])("events don't contain %s", async (_what, params, expected) => {
  expect(await sent(params)).toMatchObject(expected);
});

test("events keep all other values, and the sender's own user id", async () => {
  const params = { video_current_time: "12345678", count: 12345678, nothing: null, user_id: "mine" };
  expect(await sent(params)).toMatchObject(params);
  expect(await sent({})).toEqual({ user_id: "", client_id: expect.stringMatching(/./), experiment_ids: "" });
});

test.each([
  ["the server's pattern", { maskPnPattern: "B\\d" }, "XX 12345678"],
  ["no pattern, if the server's is empty", { maskPnPattern: "" }, "B1 12345678"],
  ["the built-in pattern, if the server's is invalid", { maskPnPattern: "(" }, "B1 XXXXXXXX"],
])("policy numbers are masked with %s", async (_what, config, text) => {
  await load(config);
  expect(await sent({ text: "B1 12345678" })).toMatchObject({ text });
});

test("a sign-out deletes the settings, but policy numbers stay masked", async () => {
  store.dispatch({ type: types.SIGN_OUT });
  expect(getMaskPnPattern(store.getState())).toBe("");
  expect(await sent({ text: "12345678" })).toMatchObject({ text: "XXXXXXXX" });
});

test("each start stores the installation's ids, and events are sent even if that fails", async () => {
  jest.spyOn(Storage.prototype, "getItem").mockImplementation(() => {
    throw new Error("The disk is broken");
  });
  store.dispatch({ type: types.APP_INIT_DONE });
  await settled();
  expect(getFirebaseAppId(store.getState())).toBe("");
  jest.restoreAllMocks();

  store.dispatch({ type: types.APP_START_COMPLETED });
  await settled();
  const appId = getFirebaseAppId(store.getState());
  expect(appId).toMatch(/./);
  expect(await sent({})).toMatchObject({ client_id: appId });

  store.dispatch({ type: types.FIREBASE_ANALYTICS_EVENT, payload: { event: "of a page, without parameters" } });
  expect(await sent({ text: "next" })).toMatchObject({ text: "next" });
});
