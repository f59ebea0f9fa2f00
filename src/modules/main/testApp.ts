// For tests: the whole app with a small sample feature. Records what the app dispatches from its launch on.
import { take } from "typed-redux-saga";
import { APP_START_COMPLETED } from "@/framework/actionTypes";
import type { FeatureEntry, FeatureIndex } from "@/framework/featureIndex";
import { bootstrap } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { appStart } from "@/framework/system/appActions";
import { getLatestScreenIdStackItem } from "@/framework/system/navigationSelectors";
import type { ModuleConfig } from "@/framework/system/types";
import { simulate } from "@/platform/simulator";
import { moduleList } from "../moduleList";
import { resetProcessStateForTests } from "./processState";
import { startApp } from "./startApp";
import { screen } from "./testScreens";

/** The types of the actions that the sample feature's saga has received. */
export const handled: string[] = [];

const sample: FeatureIndex = {
  init() {
    for (const name of ["home", "list", "more"]) {
      screenRegistry.register(screen("sample", name), { isOpenToAll: true });
    }
    screenRegistry.register(screen("sample", "receipt"));
    for (const link of ["sample/act", "vimo-webview"]) {
      deepLinkActionRegistry.register(null, link, (_componentId, payload, origin) => ({
        type: "ACTED",
        payload,
        origin,
      }));
    }
    sagaRegistry.register("sample", "work", function* () {
      for (;;) handled.push((yield* take(["WORK", "ACTED"])).type);
    });
  },
  appendServerConfig: (payload) => ({ type: "SAMPLE_CONFIG", payload }),
};

export const tabs = (...screens: string[]) => ({ ui: { bottomTab: { screens } } });

const good: ModuleConfig = {
  version: "1",
  entryPoint: { module: "sample", screen: "home" },
  modules: { system: {}, sample: {} },
};
export const configured = (patch: ModuleConfig = {}) => ({ moduleConfig: { ...good, ...patch }, systemStatus: {} });

export const json = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });
export const answer = (reply: (url: string) => Response | Promise<Response>) =>
  simulate({ http: { fetch: async (url) => reply(String(url)) } });

const { dispatch } = store;
/** All dispatched actions, the oldest first. */
export const actions: { type: string; payload?: unknown; origin?: unknown }[] = [];
export const sent = (type: string) => actions.filter((action) => action.type === type);

async function poll(isDone: () => boolean, describeFailure: () => string): Promise<void> {
  for (let turns = 0; !isDone(); turns += 1) {
    if (turns > 2000) throw new Error(describeFailure());
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
}

const inView = () => getLatestScreenIdStackItem(store.getState());

/** Waits until the screen is in view. */
export const until = (screenId: string): Promise<void> =>
  poll(
    () => inView() === screenId,
    () => `${inView()} is in view, not ${screenId}`,
  );

export const untilSent = (type: string, times = 1): Promise<void> =>
  poll(
    () => sent(type).length >= times,
    () => `${type} came ${sent(type).length} times`,
  );

/** Prepares the app as after its code has loaded. A second call in a test begins the next launch. */
export function prepare(features: [name: string, entry: FeatureEntry][] = []): void {
  resetForTests();
  resetProcessStateForTests();
  actions.length = 0;
  handled.length = 0;
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    actions.push(action);
    return dispatch(action);
  });
  answer(() => json(configured()));
  startApp(new Map([...moduleList, ["sample", { load: () => sample }], ...features]));
}

/** Simulates that the customer opens the app. */
export async function launch(): Promise<void> {
  await bootstrap();
  await until("system/beforeLogin");
}

/** Starts the app from its configuration, as after the idle lock or a press on the retry button. */
export async function start(screenId = "sample/home"): Promise<void> {
  const roots = sent(APP_START_COMPLETED).length;
  store.dispatch(appStart());
  await untilSent(APP_START_COMPLETED, roots + 1);
  await until(screenId);
}
