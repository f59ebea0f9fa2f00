import { call, put } from "typed-redux-saga";
import { APP_START_COMPLETED, PRE_SIGN_OUT_START, SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import type { FeatureEntry, FeatureIndex } from "@/framework/featureIndex";
import { navigate, registerCustomOverlayWithRedux, showCustomOverlay } from "@/framework/navigation/navigationService";
import { sagaRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { appStart } from "@/framework/system/appActions";
import { cachePostLogin, cachePreLogin, getCachedPostLogin } from "@/framework/system/configCaches";
import { getAppStartError } from "@/framework/system/moduleConfigSelectors";
import { processDeeplink } from "@/framework/system/requests";
import { app } from "@/platform/device/device";
import { currentTree, frontScreenId } from "@/platform/navigation/navigation";
import { calls } from "@/platform/simulator";
import * as plainStore from "@/platform/storage/plainStore";
import { CACHE_PRE_LOGIN } from "@/src/shared/identity/actions/authActions";
import {
  actions,
  answer,
  configured,
  handled,
  json,
  launch,
  prepare,
  sent,
  start,
  tabs,
  until,
  untilSent,
} from "./testApp";
import { screen } from "./testScreens";

const broken: FeatureIndex = {
  init() {
    screenRegistry.register(screen("broken", "home"));
    throw new Error("broken on purpose");
  },
  appendServerConfig: () => ({ type: "BROKEN_CONFIG" }),
};
const unloadable: FeatureEntry = {
  load() {
    throw new Error("can't be evaluated");
  },
};

beforeEach(() => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  prepare([
    ["broken", { load: () => broken }],
    ["unloadable", unloadable],
  ]);
});
afterEach(() => jest.restoreAllMocks());

const faults: [fault: string, reply: () => Response | Promise<Response>, failure: object][] = [
  ["an error status", () => json({ error: "down" }, 500), expect.objectContaining({ status: 500 })],
  ["a network error", () => Promise.reject(new Error("Network request failed")), { message: "Network request failed" }],
  ["HTML", () => new Response("<html></html>"), { message: expect.any(String) }],
  ["an empty object", () => json({}), { message: expect.any(String) }],
  ["no features", () => json(configured({ version: "2", modules: {} })), { message: expect.any(String) }],
];
const noScreen = () => json(configured({ version: "2", entryPoint: { module: "sample" } }));

test.each([...faults, ["no existing screen", noScreen, { message: expect.any(String) }]] as typeof faults)(
  "if the configuration request ends with %s, the start-failure screen appears, and Retry starts the app",
  async (_fault, reply, failure) => {
    await launch();
    answer(reply);
    await start("app-start-failure/home");
    expect(getAppStartError(store.getState())).toEqual({ type: "START_APP_FAILURE", payload: { error: failure } });
    answer(() => json(configured()));
    await start();
    expect(sent("START_APP_FAILURE")).toHaveLength(1);
  },
);

test.each(faults)("after %s the app starts from the stored configuration", async (_fault, reply) => {
  await launch();
  await start();
  prepare();
  await launch();
  answer(reply);
  await start();
  expect(sent("START_APP_FAILURE")).toEqual([]);
});

test.each<[copy: string, change: object]>([
  ["of another version of the app", { deviceVersion: "0.0.1" }],
  ["that is only for development", { moduleConfig: { ...configured().moduleConfig, version: "bundle.local" } }],
  ["without features", { moduleConfig: {} }],
])("a stored configuration %s isn't used", async (_copy, change) => {
  await cachePreLogin({ ...configured(), deviceVersion: app.version, ...change });
  await launch();
  answer(() => json({}, 500));
  await start("app-start-failure/home");
});

test("an unchanged configuration is neither applied nor stored again", async () => {
  await launch();
  await start();
  await start();
  expect([sent("FETCH_PRE_LOGIN_CONFIG_SUCCESS").length, sent(CACHE_PRE_LOGIN).length]).toEqual([1, 1]);
  answer(() => json(configured({ status: "EXPIRED" })));
  await start();
  expect([sent("FETCH_PRE_LOGIN_CONFIG_SUCCESS").length, sent(CACHE_PRE_LOGIN).length]).toEqual([2, 2]);
});

test("the app starts on the before-login screen if the configuration names no first screen", async () => {
  answer(() => json(configured({ entryPoint: undefined })));
  await launch();
  await start("system/beforeLogin");
  expect(sent("START_APP_FAILURE")).toEqual([]);
});

test("the configuration request fails after ten seconds", async () => {
  await launch();
  jest.useFakeTimers();
  answer(() => new Promise(() => undefined));
  store.dispatch(appStart());
  await jest.advanceTimersByTimeAsync(9900);
  expect(sent("START_APP_FAILURE")).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  expect(sent("START_APP_FAILURE")).toEqual([expect.objectContaining({ payload: { error: { message: "timeout" } } })]);
  jest.useRealTimers();
});

test("features that throw are left out with their screens and settings, and the others work", async () => {
  const modules = { broken: tabs("home"), unloadable: {}, unknown: {}, sample: tabs("home", "list") };
  answer(() => json(configured({ modules })));
  await launch();
  await start();
  expect(sent(APP_START_COMPLETED)).toEqual([{ type: APP_START_COMPLETED, payload: { numOfBottomTabs: 2 } }]);
  expect(sent("BROKEN_CONFIG")).toEqual([]);
  expect(sent("SAMPLE_CONFIG")).toHaveLength(1);
});

test("after a restart every saga runs once, and the system's sagas don't have to be configured", async () => {
  answer(() => json(configured({ modules: { sample: {} } })));
  await launch();
  await start();
  for (const count of [2, 3]) {
    store.dispatch(appStart({ useAppConfigFromState: true }));
    await untilSent(APP_START_COMPLETED, count);
  }
  expect(calls("http").filter(({ args }) => String(args[1]).includes("app-info"))).toHaveLength(1);
  store.dispatch({ type: "WORK" });
  store.dispatch(processDeeplink({ componentId: "", url: "vivuzizersit://sample/act" }));
  await untilSent("ACTED");
  expect(handled).toEqual(["WORK", "ACTED"]);
});

test("overlays close before the configuration has been fetched", async () => {
  await launch();
  registerCustomOverlayWithRedux("sample/note", () => null);
  showCustomOverlay("sample/note");
  const started = start();
  expect(currentTree().overlays).toEqual([]);
  await started;
});

test("a saga that is busy during a restart can't open its feature's screens afterwards", async () => {
  const page = screen("slow", "page");
  let finish = () => {};
  const slow: FeatureIndex = {
    init() {
      screenRegistry.register(page);
      sagaRegistry.register("slow", "work", function* () {
        yield* call(() => new Promise<void>((resolve) => (finish = resolve)));
        navigate(frontScreenId(), page);
        yield* put({ type: "WORK_DONE" });
      });
    },
  };
  prepare([["slow", { load: () => slow }]]);
  answer(() => json(configured({ modules: { sample: {}, slow: {} } })));
  await launch();
  await start();
  answer(() => json(configured({ version: "2" })));
  await start();
  finish();
  await untilSent("WORK_DONE");
  await new Promise((resolve) => setTimeout(resolve, 50));
  await until("sample/home");
});

const signOutActions = () => actions.map(({ type }) => type).filter((type) => type.includes("SIGN_OUT"));
const wholeSignOut = [SIGN_OUT_START, PRE_SIGN_OUT_START, "PRE_SIGN_OUT_COMPLETED", SIGN_OUT, "SIGN_OUT_COMPLETED"];

/** A feature whose `onSignOut` never ends. */
const silent: FeatureEntry = { ...unloadable, onSignOut: () => new Promise(() => undefined) };

test("a sign-out waits five seconds for an `onSignOut` that never ends, and the app starts without tabs", async () => {
  prepare([["silent", silent]]);
  answer(() => json(configured({ modules: { sample: tabs("home", "list") } })));
  await launch();
  await start();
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

test("a sign-out calls each `onSignOut` once, even if the feature isn't loaded, and waits for its promise", async () => {
  let endSlowHook = () => {};
  const hooks = {
    slow: jest.fn(() => new Promise<void>((resolve) => (endSlowHook = resolve))),
    hasty: jest.fn(() => undefined),
    broken: jest.fn(() => {
      throw new Error("broken on purpose");
    }),
  };
  prepare(Object.entries(hooks).map(([name, onSignOut]) => [name, { ...unloadable, onSignOut }]));
  await launch();
  store.dispatch({ type: SIGN_OUT_START });
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(signOutActions()).toEqual(wholeSignOut.slice(0, 2));
  endSlowHook();
  await untilSent(APP_START_COMPLETED);
  expect(signOutActions()).toEqual(wholeSignOut);
  for (const onSignOut of Object.values(hooks)) expect(onSignOut).toHaveBeenCalledTimes(1);
});

test("a sign-out on the start-failure screen deletes the customer's configuration and what pages have stored", async () => {
  await launch();
  await cachePostLogin(configured());
  await plainStore.set("a page's own", "Chan Tai Man");
  answer(() => json({}, 500));
  await start("app-start-failure/home");
  store.dispatch({ type: SIGN_OUT_START });
  await untilSent(APP_START_COMPLETED, 2);
  expect([await getCachedPostLogin(), await plainStore.get("a page's own")]).toEqual([null, null]);
  expect(calls("webViews").map(({ name }) => name)).toContain("clearWebData");
});

test("a restart during a sign-out doesn't keep the customer signed in", async () => {
  prepare([["slow", { ...unloadable, onSignOut: () => new Promise((resolve) => setTimeout(resolve, 200)) }]]);
  await launch();
  await start();
  store.dispatch({ type: SIGN_OUT_START });
  store.dispatch(appStart({ useAppConfigFromState: true }));
  await untilSent(APP_START_COMPLETED, 3);
  expect(signOutActions()).toEqual(wholeSignOut);
});
