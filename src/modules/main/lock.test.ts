// Tests that nothing can open the customer's screens while the app is locked.
import { LOAD_USER_CONFIG, PASSCODE_NOT_PASS, USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import type { Action } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { LOAD_USER_CONFIG_FAILURE } from "@/framework/system/appActions";
import { fetchPostLoginConfigSuccess } from "@/framework/system/stateActions";
import { setDestination } from "@/framework/system/systemActions";
import { getDestination } from "@/framework/system/systemSelectors";
import type { ModuleConfig } from "@/framework/system/types";
import { I18n } from "@/framework/texts";
import { localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";
import { answer, configured, json, launch, prepare, sent, start, tabs, until, untilSent } from "./testApp";
import { screen } from "./testScreens";

const passcode = { init: () => screenRegistry.register(screen("vimo-login", "passcode")) };

beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  prepare([["vimo-login", { load: () => passcode }]]);
  answer(() => json(configured({ entryPoint: { module: "system" }, modules: { "vimo-login": {} } })));
  await launch();
  await start("system/beforeLogin");
  await setSimpleRoot("vimo-login/passcode");
});
afterEach(() => jest.restoreAllMocks());

const hold = (patch: ModuleConfig = { modules: { sample: tabs("home", "list") } }) =>
  store.dispatch(fetchPostLoginConfigSuccess(configured(patch)));
const soon = () => new Promise((resolve) => setTimeout(resolve, 50));

const asks: [name: string, action: Action][] = [
  ["a loaded configuration", { type: LOAD_USER_CONFIG }],
  ["a page that rebuilds the app", { type: USER_CHANGE_LOCALE }],
  ["a new language", { type: USER_CHANGE_LOCALE, payload: "zh" }],
];

test.each(asks)("%s shows the customer's screens only after the PIN", async (_name, action) => {
  hold();
  store.dispatch(action);
  await soon();
  await until("vimo-login/passcode");
  expect(screenRegistry.getScreenByModuleScreen("sample", "home")).toBeNull();

  store.dispatch(localAuthPasscodeSuccess());
  store.dispatch(action);
  await until("sample/home");

  store.dispatch({ type: PASSCODE_NOT_PASS });
  const roots = sent("APP_START_COMPLETED").length;
  store.dispatch(action);
  await soon();
  expect(sent("APP_START_COMPLETED")).toHaveLength(roots);
});

test("if the app locks while the screens are built, the destination waits for the next PIN", async () => {
  const destination = { target: "vivuzizersit://sample/act", queue: "service", mode: "passcode" };
  store.dispatch(setDestination({ destination }));
  hold();
  store.dispatch(localAuthPasscodeSuccess());
  store.dispatch({ type: LOAD_USER_CONFIG });
  store.dispatch({ type: PASSCODE_NOT_PASS });
  await soon();
  expect(getDestination(store.getState())).toEqual(destination);
});

test("before the login, a new language only changes the texts", async () => {
  store.dispatch({ type: USER_CHANGE_LOCALE, payload: { lang: "zh", isPrelogin: true } });
  await soon();
  expect(I18n.locale).toBe("zh");
  expect(document.documentElement.lang).toBe("zh-Hant-HK");
  await until("vimo-login/passcode");
});

test("if the screens can't be built, an open home screen stays, and the start-failure screen replaces the PIN screen", async () => {
  const useless: ModuleConfig = { entryPoint: { module: "gone" }, modules: { gone: {} } };
  store.dispatch(localAuthPasscodeSuccess());
  hold();
  store.dispatch({ type: LOAD_USER_CONFIG });
  await until("sample/home");
  hold(useless);
  store.dispatch({ type: LOAD_USER_CONFIG });
  await untilSent(LOAD_USER_CONFIG_FAILURE);
  await soon();
  await until("sample/home");

  await setSimpleRoot("vimo-login/passcode");
  store.dispatch({ type: LOAD_USER_CONFIG });
  await until("app-start-failure/home");
  // While the start-failure screen is shown, no link may find the customer's screens.
  expect(screenRegistry.getScreenByModuleScreen("sample", "home")).toBeNull();
});
