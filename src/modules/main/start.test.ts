import { take } from "typed-redux-saga";
import { APP_START_COMPLETED, PRE_SIGN_OUT_START, SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import type { FeatureEntry, FeatureIndex } from "@/framework/featureIndex";
import { bootstrap } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { deepLinkActionRegistry, sagaRegistry, screenRegistry, signOutRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { appStart } from "@/framework/system/appActions";
import { getAppStartError } from "@/framework/system/moduleConfigSelectors";
import { getCurrentScreenId } from "@/framework/system/navigationSelectors";
import type { ModuleConfig } from "@/framework/system/types";
import { openUrl } from "@/platform/links";
import { calls, emit, simulate } from "@/platform/simulator";
import { moduleList } from "../moduleList";
import { startApp } from "./startApp";

const Nothing = () => null;
const screen = (name: string) => bindScreenInfo("sample", name)(Nothing);
const handled: string[] = [];

const sample: FeatureIndex = {
  init() {
    for (const name of ["home", "list", "more"]) screenRegistry.register(screen(name));
    deepLinkActionRegistry.register(null, "sample/act", (_componentId, url) => ({ type: "ACTED", payload: url }));
    sagaRegistry.register("sample", "work", function* () {
      for (;;) handled.push((yield* take(["WORK", "ACTED"])).type);
    });
  },
  appendServerConfig: (payload) => ({ type: "SAMPLE_CONFIG", payload }),
};
const broken: FeatureIndex = {
  init() {
    screenRegistry.register(bindScreenInfo("broken", "home")(Nothing));
    throw new Error("broken on purpose");
  },
  appendServerConfig: () => ({ type: "BROKEN_CONFIG" }),
};
const unloadable: FeatureEntry = {
  load() {
    throw new Error("can't be evaluated");
  },
};
const features = new Map([
  ...moduleList,
  ["sample", { load: () => sample }],
  ["broken", { load: () => broken }],
  ["unloadable", unloadable],
] as const);

const tabs = (...screens: string[]) => ({ ui: { bottomTab: { screens } } });
const good: ModuleConfig = {
  version: "1",
  entryPoint: { module: "sample", screen: "home" },
  modules: { system: {}, sample: {} },
};
const configured = (patch: ModuleConfig = {}) => ({ moduleConfig: { ...good, ...patch } });

const json = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });
const answer = (reply: () => Response | Promise<Response>) => simulate({ http: { fetch: async () => reply() } });

const actions: { type: string; payload?: unknown }[] = [];
const sent = (type: string) => actions.filter((action) => action.type === type);

/** Waits for the screen to come into view. */
async function until(screenId: string): Promise<void> {
  for (let turns = 0; getCurrentScreenId(store.getState()) !== screenId; turns += 1) {
    if (turns > 200) throw new Error(`${getCurrentScreenId(store.getState())} is in view, not ${screenId}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
}

async function untilSent(type: string, times = 1): Promise<void> {
  for (let turns = 0; sent(type).length < times; turns += 1) {
    if (turns > 200) throw new Error(`${type} came ${sent(type).length} times`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
}

beforeEach(() => {
  resetForTests();
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  actions.length = 0;
  handled.length = 0;
  const { dispatch } = store;
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    actions.push(action);
    return dispatch(action);
  });
  answer(() => json(configured()));
  startApp(features);
});
afterEach(() => jest.restoreAllMocks());

test.each<[fault: string, reply: () => Response | Promise<Response>, failure: object]>([
  ["an error status", () => json({ error: "down" }, 500), { status: 500 }],
  ["no connection", () => Promise.reject(new Error("Network request failed")), { message: "Network request failed" }],
  ["a page", () => new Response("<html></html>"), {}],
  ["nothing in it", () => json({}), {}],
  ["no features", () => json(configured({ version: "2", modules: {} })), {}],
  ["no screen that exists", () => json(configured({ version: "2", entryPoint: { module: "sample" } })), {}],
])("a configuration with %s ends on the failure page, and Retry starts the app", async (_fault, reply, failure) => {
  answer(reply);
  await bootstrap();
  await until("app-start-failure/home");
  const message = expect.any(String);
  expect(getAppStartError(store.getState())).toEqual({
    type: "START_APP_FAILURE",
    payload: { error: "status" in failure ? expect.objectContaining(failure) : { message, ...failure } },
  });

  answer(() => json(configured()));
  store.dispatch(appStart());
  await until("sample/home");
  expect(sent("START_APP_FAILURE")).toHaveLength(1);

  // The same fault again, now that the state holds a configuration that would do
  answer(reply);
  store.dispatch(appStart());
  await until("app-start-failure/home");
});

test("a configuration that comes after ten seconds is too late", async () => {
  jest.useFakeTimers();
  answer(() => new Promise(() => undefined));
  bootstrap();
  await jest.advanceTimersByTimeAsync(9900);
  expect(sent("START_APP_FAILURE")).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  expect(sent("START_APP_FAILURE")).toEqual([expect.objectContaining({ payload: { error: { message: "timeout" } } })]);
  jest.useRealTimers();
});

test("features that throw are left out with their screens and settings, and the others work", async () => {
  const modules = { broken: tabs("home"), unloadable: {}, unknown: {}, sample: tabs("home", "list") };
  answer(() => json(configured({ modules })));
  await bootstrap();
  await until("sample/home");
  expect(sent(APP_START_COMPLETED)).toEqual([{ type: APP_START_COMPLETED, payload: { numOfBottomTabs: 2 } }]);
  expect(sent("BROKEN_CONFIG")).toEqual([]);
  expect(sent("SAMPLE_CONFIG")).toHaveLength(1);
});

test("after a restart every workflow runs once, the system's own without being configured", async () => {
  answer(() => json(configured({ modules: { sample: {} } })));
  await bootstrap();
  await until("sample/home");
  for (const count of [2, 3]) {
    store.dispatch(appStart({ useAppConfigFromState: true }));
    await untilSent(APP_START_COMPLETED, count);
  }
  expect(calls("http")).toHaveLength(1);
  store.dispatch({ type: "WORK" });
  emit({ type: "link", url: "vivuzizersit://sample/act" });
  await untilSent("ACTED");
  expect(handled).toEqual(["WORK", "ACTED"]);
});

test("links reach their handler or their screen, and those from outside run nothing", async () => {
  await bootstrap();
  await until("sample/home");
  emit({ type: "link", url: "vivuzizersit://sample/act?injectJs=steal()&id=1" });
  await untilSent("ACTED");
  expect(sent("ACTED")).toEqual([{ type: "ACTED", payload: "vivuzizersit://sample/act?id=1" }]);
  openUrl("vivuzizersit://sample/list");
  await until("sample/list");
});

const signOutActions = () => actions.map(({ type }) => type).filter((type) => type.includes("SIGN_OUT"));
const wholeSignOut = [SIGN_OUT_START, PRE_SIGN_OUT_START, "PRE_SIGN_OUT_COMPLETED", SIGN_OUT, "SIGN_OUT_COMPLETED"];

test("signing out waits five seconds for a feature that never answers, and starts without tabs", async () => {
  answer(() => json(configured({ modules: { sample: tabs("home", "list") } })));
  await bootstrap();
  await until("sample/home");
  signOutRegistry.register("NOBODY_SENDS_THIS");
  jest.useFakeTimers();
  store.dispatch({ type: SIGN_OUT_START });
  await jest.advanceTimersByTimeAsync(4999);
  expect(signOutActions()).toEqual(wholeSignOut.slice(0, 2));
  await jest.advanceTimersByTimeAsync(1000);
  expect(signOutActions()).toEqual(wholeSignOut);
  expect(sent(APP_START_COMPLETED).map(({ payload }) => payload)).toEqual([
    { numOfBottomTabs: 2 },
    { numOfBottomTabs: 1 },
  ]);
  jest.useRealTimers();
});

test("a restart doesn't keep the customer signed in who was signing out", async () => {
  await bootstrap();
  await until("sample/home");
  signOutRegistry.register("NOBODY_SENDS_THIS");
  store.dispatch({ type: SIGN_OUT_START });
  store.dispatch(appStart({ useAppConfigFromState: true }));
  await untilSent(APP_START_COMPLETED, 3);
  expect(signOutActions()).toEqual(wholeSignOut);
});
