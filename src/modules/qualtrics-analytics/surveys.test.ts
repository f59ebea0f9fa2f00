import * as types from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { deepLinkActionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls, simulate } from "@/platform/simulator";
import { connectSandbox, readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { registerPersistedReducer as registerProfile } from "@/src/modules/vimo-profile/persistedReducer";
import { moduleList } from "../moduleList";
import { evaluateIntercept } from "./actions/deepLinkActions";
import { initialConfig } from "./initialConfig";
import type { SurveyConfig } from "./types";

const NAME = "home-five-stars";
const ID = initialConfig.interceptIdMapping[NAME];

const settled = () => new Promise((resolve) => setTimeout(resolve, 30));
const load = (config: SurveyConfig = initialConfig) => loadModules({ modules: { "qualtrics-analytics": config } });
const dispatch = async (action: { type: string; payload?: unknown }) => {
  store.dispatch(action);
  await settled();
};
/** Returns all calls to the survey service, in order. */
const asked = () => calls("surveys").map(({ name, args }) => `${name} ${args[0]}`);
const view = (currScreenPath: string) =>
  dispatch({ type: types.FIREBASE_ANALYTICS_SCREEN, payload: { currScreenPath } });
const received = async (name: string) =>
  ((await readSandbox("/sandbox/services")) as { name: string; content: Record<string, unknown> }[])
    .filter((report) => report.name === name)
    .map(({ content }) => content);

beforeEach(async () => {
  resetForTests();
  registerProfile();
  setModuleList(moduleList);
  await connectSandbox();
  await load();
});

test("a link names the survey to show", async () => {
  const follow = (url: string) =>
    dispatch(deepLinkActionRegistry.getActionByLink("qualtrics-analytics")?.("Component1", url) ?? { type: "none" });
  await follow("vivuzizersit://qualtrics-analytics");
  await follow("vivuzizersit://qualtrics-analytics?interceptName=constructor");
  expect(asked()).toEqual([]);
  await follow(`vivuzizersit://qualtrics-analytics?interceptName=${NAME}`);
  expect(asked()).toEqual([`evaluate ${ID}`, `display ${ID}`]);
});

test("the service gets the language, and surveys can have an id for each language", async () => {
  await load({ interceptIdMapping: { [NAME]: { en: "SI_en", zh: "SI_zh" }, english: { en: "SI_en" } } });
  await dispatch({ type: types.USER_CHANGE_LOCALE, payload: "zh" });
  await dispatch(evaluateIntercept({ interceptName: "english" }));
  await dispatch(evaluateIntercept({ interceptName: NAME }));
  expect(asked()).toEqual(["evaluate SI_zh", "display SI_zh"]);
  expect(await received("evaluations")).toMatchObject([
    { strings: { Q_Language: "ZH-T", Language: "ZH-T", JOVID: "" } },
  ]);
});

test("a screen's surveys wait until the service is ready, and show once", async () => {
  await load({ autoInterceptScreenMapping: { "vimo-eb/XXXXXXXX": [NAME, "profile-feedback"] } });
  await view("vimo-eb/12345678");
  expect(asked()).toEqual([]);
  // Surveys wait until the service is ready, so this wait must end even if the service fails.
  await simulateFault({ route: "/phone/surveys/projects", status: 500, times: 1 });
  await dispatch({ type: types.APP_INIT_DONE });
  await dispatch({ type: types.APP_START_COMPLETED });
  const evaluations = asked().filter((call) => call.startsWith("evaluate"));
  expect(evaluations).toEqual([`evaluate ${ID}`, `evaluate ${initialConfig.interceptIdMapping["profile-feedback"]}`]);
  expect(await received("visits")).toEqual([{ view: "vimo-eb/XXXXXXXX" }]);
});

test("the callback gets whether the service was asked to show the survey", async () => {
  // The store warns about functions in actions.
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const callback = jest.fn();
  await dispatch(evaluateIntercept({ interceptName: NAME, callback }));
  simulate({ fail: { surveys: "no service" } });
  await dispatch(evaluateIntercept({ interceptName: NAME, callback }));
  expect(callback.mock.calls).toEqual([[true], [false]]);
  jest.restoreAllMocks();
});

test("no survey shows after the sign-out, even if the service responds late", async () => {
  await simulateFault({ route: "/phone/surveys/evaluations", delay: 60, times: 1 });
  store.dispatch(evaluateIntercept({ interceptName: NAME }));
  store.dispatch({ type: types.SIGN_OUT_START });
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(asked()).toEqual([`evaluate ${ID}`]);
});
