import { waitFor } from "@testing-library/react";
import { SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import { setModuleList } from "@/framework/loadModules";
import { reducerRegistry } from "@/framework/registries";
import type { Action, RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { calls, simulate } from "@/platform/simulator";
import { simulateServices } from "@/scripts/simulateServices";
import { createFakePage, FOREIGN, later, TRUSTED } from "./createFakePage";
import type { HostProps } from "./types";

const profile = { englishName: "Chan Tai Man" };
const customer = { profile: [profile] };
const webModules = { "vimo-deeplink-mapping": { a: 1 }, other: {} };
const state = {
  persistedReducer: {
    deviceInfo: { applicationName: "Vimo", version: "9.1", buildNumber: "77", agent: "Phone", model: "P1" },
  },
  system: {
    system: {
      connectionType: "wifi",
      postLoginConfig: { consumerLogin: customer, preloadWebModuleConfig: { modules: webModules } },
    },
  },
  "vimo-home-revamp": { customer: { customer } },
  "firebase-ab-test": { firebaseABTest: { remoteConfigs: { colour: "blue" } } },
} as unknown as RootState;

let page: ReturnType<typeof createFakePage>;
beforeEach(() => {
  page = createFakePage(state);
});

// ---- questions ----

const noPosition = { error: "Not authorized to use location services", lat: null, lng: null };
const config = { moduleConfig: webModules, deepLinkMapping: { a: 1 } };

test.each([
  ["GET_CUSTOMER_LOGIN", customer, {}],
  ["GET_WEB_USER_CONFIG", { ...config, customerProfile: profile }, { ...config, customerProfile: {} }],
  ["GET_NETINFO", "wifi", "wifi"],
  ["GET_INFO", "from the link", "from the link"],
  ["GET_FIREBASE_REMOTE_CONFIG", { colour: "blue" }, { colour: "blue" }],
  ["GET_PREVIOUS_SCREEN", "", ""],
  ["GET_GEOLOCATION", { lat: 0, lng: 114 }, noPosition],
])("%s is answered", async (name, forTrusted, forForeign) => {
  simulate({ position: { latitude: 0, longitude: 114 } });
  page.props.info = "from the link";
  const request = { action: `@VIMO_JS/${name}`, messageId: { any: 1 } };
  expect(page.post(request, TRUSTED)).toBe(true);
  expect(await page.replies()).toEqual([{ ...request, status: "OK", body: forTrusted }]);
  expect(page.post(request, FOREIGN)).toBe(true);
  expect(await page.replies()).toEqual([{ ...request, status: "OK", body: forForeign }]);
});

const forAnybody = {
  auth: { token: "", refreshToken: "", expiresIn: 900, fetchTime: "2026-01-01T00:00:00+08:00" },
  deviceInfo: { platformOS: "ios", userAgent: "Phone", timezone: "" },
  env: { urlScheme: "vivuzizersit://", version: "9.1", build: "77" },
};
const forTrusted = (token: string, refreshToken: string) => ({
  ...forAnybody,
  auth: { ...forAnybody.auth, token, refreshToken },
  customer: profile,
  aktivoConfig: { aktivoId: "A1" },
});

test.each<[page: string, url: string, options: Partial<HostProps>, body: object]>([
  ["a trusted page", TRUSTED, {}, forTrusted("access", "refresh")],
  ["its origin, which is all that Android reports", new URL(TRUSTED).origin, {}, forTrusted("access", "refresh")],
  ["a page whose link skips the token", TRUSTED, { skipToken: true }, forTrusted("", "refresh")],
  ["a page whose link brought a script", TRUSTED, { injectJs: "send()" }, forTrusted("", "")],
  ["a foreign page", FOREIGN, {}, forAnybody],
  ["a foreign page with a trusted beginning", "https://www.jov.example.partner.example/", {}, forAnybody],
])("READY tells %s what it may know", async (_page, url, options, body) => {
  Object.assign(page.props, options);
  page.post({ action: "@VIMO_JS/READY", messageId: 1 }, url);
  expect(await page.replies()).toEqual([{ messageId: 1, status: "OK", body }]);
});

test("an answer reaches only the page that asked, not one that took its place", async () => {
  page.post({ action: "@VIMO_JS/GET_GEOLOCATION" }, TRUSTED);
  page.open(FOREIGN);
  expect(await page.replies()).toEqual([]);
  expect(page.bridge.postTo("no address", "text")).toBe(false);
});

test("nothing in a message can end the script that brings it", () => {
  const message = { text: `"'\`</script>\u2028\${1}\\` };
  page.open(FOREIGN);
  expect(page.bridge.postMessage(message)).toBe(true);
  expect(page.heard).toEqual([message]);
  page.bridge.setWebview(null);
  expect(page.bridge.postMessage(message)).toBe(false);
});

test("a refused position is answered with the phone's message", async () => {
  simulate({ permissions: { location: "blocked" } });
  page.post({ action: "@VIMO_JS/GET_GEOLOCATION" }, TRUSTED);
  expect(await page.replies()).toEqual([expect.objectContaining({ body: noPosition })]);
});

const renewed = () => Response.json({ access_token: "new" });

test.each<[what: string, answer: () => Response, replies: number]>([
  ["brings a token", renewed, 1],
  ["is refused", () => Response.json({ code: "ERROR04" }, { status: 401 }), 0],
  [
    "ends after the sign-out",
    () => {
      store.dispatch({ type: SIGN_OUT });
      return renewed();
    },
    0,
  ],
])("a renewal that %s", async (_what, answer, replies) => {
  const accessToken = { refreshAccessTokenApiUrl: "https://www.jov.example/tokens" };
  reducerRegistry.register("vimo-login", "config", () => ({ accessToken }));
  const service = jest.fn(answer);
  simulateServices(service);
  page.post({ action: "@VIMO_JS/REFRESH_TOKEN", messageId: 3 }, TRUSTED);
  await waitFor(() => expect(service).toHaveBeenCalled());
  await later();
  expect(await page.replies()).toHaveLength(replies);
});

test("a lead form's page learns what to send", async () => {
  const headers = { key: "1" };
  page.props.leadFormOptionsMap = [
    { method: "GET", url: "/leads" },
    { method: "POST", url: "/leads", headers },
  ];
  for (const url of ["https://partner.example/leads/1", "https://partner.example/others"]) {
    page.post({ action: "@VIMO_JS/GET_OVERRIDE_FETCH_OPTIONS", payload: { method: "POST", url } }, FOREIGN);
  }
  const bodies = (await page.replies()).map(({ body }) => body);
  expect(bodies).toEqual([
    { body: {}, headers },
    { body: {}, headers: {} },
  ]);
});

// ---- what the app does ----

test.each<[url: string, loss: string | undefined, answer: number, questions: number, times: number]>([
  [TRUSTED, undefined, 0, 0, 1],
  [FOREIGN, undefined, 0, 0, 0],
  [TRUSTED, "Your letter goes.", 1, 1, 0],
  [TRUSTED, "Your letter goes.", 0, 1, 1],
])("a button on %s signs out, and asks once who would lose by it: %s", async (url, loss, answer, questions, times) => {
  setModuleList(new Map([["a", { load: () => ({}), signOutWarning: () => loss }]]));
  simulate({ dialogs: { alert: answer } });
  const dispatch = jest.spyOn(store, "dispatch");
  for (let tap = 0; tap < 2; tap += 1) expect(page.post({ action: "@VIMO_JS/SIGNOUT" }, url)).toBe(true);
  await later();
  expect(calls("dialogs")).toHaveLength(questions);
  expect(dispatch.mock.calls.filter(([{ type }]) => type === SIGN_OUT_START)).toHaveLength(times);
  dispatch.mockRestore();
});

const event = { event: "tap", params: { a: 1 } };

test.each<[name: string, payload: unknown, actions: Action[]]>([
  ["POP_STATE", { href: TRUSTED }, []],
  ["ENTER_FULL_SCREEN", undefined, [{ type: "ENTER_FULL_SCREEN" }]],
  ["EXIT_FULL_SCREEN", undefined, [{ type: "EXIT_FULL_SCREEN" }]],
  ["HIDE_BOTTOM_TABS", undefined, [{ type: "HIDE_BOTTOM_TABS" }]],
  ["SHOW_BOTTOM_TABS", undefined, [{ type: "SHOW_BOTTOM_TABS" }]],
  ["RESET_NAV", undefined, [{ type: "USER_CHANGE_LOCALE" }, { type: "CLEAN_IMAGE_PICKER_CACHE" }]],
  ["SET_NAV_TITLE", { title: "Claim" }, [{ type: "TOP_BAR_TITLE_CHANGED", payload: { title: "Claim" } }]],
  ["SET_NAV_TITLE", { title: { no: "text" } }, []],
  ["FIREBASE_ANALYTICS_EVENT", event, [{ type: "FIREBASE_ANALYTICS_EVENT", payload: event }]],
  [
    "FIREBASE_ANALYTICS_SCREEN",
    { currScreen: "B", prevScreen: "A", currScreenPath: "vimo:/b" },
    [
      {
        type: "FIREBASE_ANALYTICS_SCREEN",
        payload: { currScreenName: "B", prevScreenName: "A", currScreenPath: "vimo:/b" },
      },
    ],
  ],
])("%s %j reaches the store", (name, payload, actions) => {
  expect(page.post({ action: `@VIMO_JS/${name}`, payload }, FOREIGN)).toBe(true);
  expect(page.actions).toEqual(actions);
});

const icon = expect.anything();

test.each([
  ["@VIMO_JS/SET_NAV_TITLE", { payload: { title: "Claim" } }, { title: { text: "Claim" } }],
  ["@VIMO_JS/HIDE_TOPBAR", {}, { visible: false }],
  ["@VIMO_JS/HIDE_BACK_BUTTON", {}, { leftButtons: [] }],
  ["@VIMO_JS/SHOW_BACK_BUTTON", {}, { leftButtons: [{ id: "backBtn", icon }] }],
  ["@VIMO_JS/HIDE_CLOSE_BUTTON", {}, { rightButtons: [] }],
  ["@VIMO_JS/SHOW_CLOSE_BUTTON", {}, { rightButtons: [{ id: "closeBtn", icon }] }],
  ["@VIMO_JS/SHOW_SKIP_BUTTON", {}, { rightButtons: [{ id: "skipBtn", text: "跳過" }] }],
  ["@VIMO_JS/HIDE_SKIP_BUTTON", {}, { rightButtons: [] }],
  ["@CUST/SHOW_BACK_BUTTON", {}, { leftButtons: [{ id: "backBtn", icon }] }],
  ["@CUST/HIDE_CLOSE_BUTTON", {}, { rightButtons: [] }],
  ["@CUST/CONTROL_TOPBAR_OVERLAY", { show: true }, { showOverlay: true }],
  ["@CUST/CONTROL_TOPBAR_OVERLAY", {}, { showOverlay: false }],
  [
    "@CUST/CONTROL_TOPBAR_TRANSPARENT",
    { show: true },
    { visible: true, background: { visible: true }, drawBehind: false },
  ],
  ["@CUST/CONTROL_TOPBAR_TRANSPARENT", {}, { visible: true, background: { visible: false }, drawBehind: true }],
])("%s %j changes the top bar", (action, rest, options) => {
  expect(page.post({ action, ...rest }, FOREIGN)).toBe(true);
  expect(page.bar).toEqual([options]);
});

test("a journey's end leaves one button, which starts the app's screens again", () => {
  page.post({ action: "@VIMO_JS/AIO_JOURNEY_ENDED" }, FOREIGN);
  const [{ onPress, ...options }] = page.bar as [{ onPress(event: { buttonId: string }): void }];
  expect(options).toEqual({ leftButtons: [], rightButtons: [{ id: "rightBtn", icon }] });
  onPress({ buttonId: "backBtn" });
  expect(page.actions).toEqual([]);
  onPress({ buttonId: "rightBtn" });
  expect(page.actions).toEqual([{ type: "USER_CHANGE_LOCALE" }]);
});

test.each([
  ["success"],
  ["null"],
  ["{}"],
  [{ action: 7 }],
  [{ action: "@VIMO_JS/SHOW_TOPBAR" }],
  [{ action: "@CUST/OTHER" }],
  [{ action: "constructor" }],
  [{ action: "@VIMO_JS/GO_TO" }],
  [{ action: "@VIMO_JS/SET_CLIPBOARD", payload: null }],
])("%j is left to the screen", async (message) => {
  expect(page.post(message, TRUSTED)).toBe(false);
  expect([await page.replies(), page.actions, page.bar, calls()]).toEqual([[], [], [], []]);
});

test("the page's loading sign goes by itself 60 s after it was last asked for", () => {
  jest.useFakeTimers();
  const ask = (show: boolean) => page.post({ action: "vimo-loading-widget-update", detail: { show } }, FOREIGN);
  expect(ask(true)).toBe(true);
  jest.advanceTimersByTime(59_000);
  ask(true);
  jest.advanceTimersByTime(59_000);
  expect(page.screen.webLoading).toBe(true);
  jest.advanceTimersByTime(1000);
  expect(page.screen.webLoading).toBe(false);
  ask(true);
  ask(false);
  expect(page.screen.webLoading).toBe(false);
  jest.useRealTimers();
});

// ---- the visible page ----

const urlChanged = (screenId: string, oldScreenId: string) => ({
  type: "URL_CHANGED",
  payload: { screenId, oldScreenId },
});

test("the page in view is told with the one before", () => {
  page.bridge.recordCurrentUrl("https://a.example/en/Claims?id=1");
  page.bridge.recordCurrentUrl("");
  page.bridge.recordIfUrlChange({ url: "https://a.example/offers" });
  expect(page.actions).toEqual([urlChanged("/claims", ""), urlChanged("/offers", "/claims")]);
  expect(page.bridge.currentPageId).toBe("/claims");
});

test.each([
  ["android", [urlChanged("/home", "")]],
  ["ios", []],
] as const)("on %s a screen path names the page: %j", (os, actions) => {
  simulate({ device: { os } });
  const payload = { currScreenPath: "vimo:/home:/more" };
  page.post({ action: "@VIMO_JS/FIREBASE_ANALYTICS_SCREEN", payload }, FOREIGN);
  expect(page.actions.filter(({ type }) => type === "URL_CHANGED")).toEqual(actions);
});

test("the app's name and version end the user agent, once", () => {
  const known = "Phone Vimo/9.1.77 ";
  expect(page.bridge.getVimoUserAgent()).toBe(known);
  page.props.userAgent = known;
  expect(page.bridge.getVimoUserAgent()).toBe(known);
});
