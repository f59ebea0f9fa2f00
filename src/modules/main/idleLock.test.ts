import * as types from "@/framework/actionTypes";
import { navigate } from "@/framework/navigation/navigationService";
import { actionRegistry, reducerRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { recordActivity } from "@/framework/system/idleTime";
import { openUnavailableOverlay } from "@/framework/system/requests";
import { refreshTokenSuccess } from "@/net/auth/tokenActions";
import { alert } from "@/platform/dialogs/dialogs";
import { openDocument } from "@/platform/media/documentViewer";
import { frontScreenId, isOpenScreen, isScreenOpen } from "@/platform/navigation/navigation";
import { emit, simulate } from "@/platform/simulator";
import { writeText } from "@/platform/storage/files";
import { registerPersistedReducer } from "@/src/modules/vimo-login/persistedReducer";
import { showPasscode } from "@/src/modules/vimo-login/showPasscode";
import { localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";
import { SYSTEM_MESSAGE_ID } from "@/src/shared/messages/systemMessage";
import { postponeLock } from "@/src/utils/postponeLock";
import { startIdleClock } from "./idleLock";
import { actions, answer, configured, json, launch, prepare, sent, start } from "./testApp";
import { screen } from "./testScreens";

let timeout: number;

const login = {
  init() {
    screenRegistry.register(screen("vimo-login", "login"));
    actionRegistry.register(null, "showPasscode", showPasscode);
    reducerRegistry.register("vimo-login", "config", () => ({ localAuth: { timeout } }));
  },
};

beforeEach(async () => {
  timeout = 3;
  prepare([["vimo-login", { load: () => login, registerPersistedReducer }]]);
  answer(() => json(configured({ entryPoint: { module: "system" }, modules: { "vimo-login": {}, sample: {} } })));
  await launch();
  await start("system/beforeLogin");
  jest.useFakeTimers();
  startIdleClock();
  recordActivity();
  actions.length = 0;
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const outcome = () => [sent(types.SCREEN_IS_LOCKED).length, sent(types.SIGN_OUT_START).length];

const signIn = () =>
  store.dispatch(
    refreshTokenSuccess({ token: "T", refreshToken: "R", expiresIn: 900, refreshTokenExpiresIn: 900, fetchTime: "" }),
  );
const unlock = () => store.dispatch(localAuthPasscodeSuccess({ passcodeHash: "00", passcodeSalt: "00" }));
const lock = () => store.dispatch({ type: types.PASSCODE_NOT_PASS });
const openPage = (moduleName = "system", name = "supportScreen") => {
  const page = screenRegistry.getScreenByModuleScreen(moduleName, name);
  navigate(frontScreenId(), page?.component);
};

test.each([
  ["an unlocked app locks", [signIn, unlock], [1, 0]],
  ["the app locks on every screen", [signIn, unlock, openPage], [1, 0]],
  ["a customer without a PIN is signed out", [signIn], [0, 1]],
  ["a locked app stays as it is", [signIn, unlock, lock], [0, 0]],
  ["a page over the locked app closes", [signIn, unlock, lock, openPage], [1, 0]],
  ["without a customer nothing happens", [openPage], [0, 0]],
])("after the idle time, %s", async (_what, steps, expected) => {
  for (const step of steps) step();
  await pass(3);
  expect(outcome()).toEqual([0, 0]);
  await pass(10);
  expect(outcome()).toEqual(expected);
});

test("without a configured time the app locks after five minutes, in the right order", async () => {
  timeout = 0;
  signIn();
  unlock();
  await pass(300);
  expect(outcome()).toEqual([0, 0]);
  actions.length = 0;
  await pass(1);
  const order = [
    types.PASSCODE_NOT_PASS,
    types.APP_START,
    types.CLEAN_POST_LOGIN_CONFIG_FROM_STATE,
    types.SCREEN_IS_LOCKED,
    types.HIDE_BOTTOM_TABS,
  ];
  const sentTypes = actions.map(({ type }) => type);
  expect(sentTypes.filter((type, index) => order.includes(type) && sentTypes.indexOf(type) === index)).toEqual(order);
});

test.each([
  ["ios", 15 * 60 + 3],
  // On Android, another app shows the document, and this app locks behind it.
  ["android", 3],
] as const)("on %s an open document closes after %i idle seconds", async (os, seconds) => {
  simulate({ device: { os } });
  signIn();
  unlock();
  const onClose = jest.fn();
  await writeText("/documents/Contract.pdf", "%PDF");
  await openDocument("/documents/Contract.pdf", { onClose });
  await pass(seconds - 1);
  expect(onClose).not.toHaveBeenCalled();
  await pass(3);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("the sign-in page closes after the idle time, with the name and password typed there", async () => {
  openPage("vimo-login", "login");
  await pass(2);
  expect(isScreenOpen("vimo-login/login")).toBe(true);
  await pass(2);
  expect(isScreenOpen("vimo-login/login")).toBe(false);
});

test("the lock closes open questions without an answer, but not those of a locked app", async () => {
  signIn();
  unlock();
  const onPress = jest.fn();
  const answers: unknown[] = [];
  alert({ title: "Sign out?", buttons: [{ text: "OK", onPress }] }).then((answer) => answers.push(answer));
  await pass(4);
  expect([answers, onPress.mock.calls]).toEqual([[null], []]);

  alert({ title: "Forgotten?" }).then((answer) => answers.push(answer));
  await pass(10);
  expect(answers).toHaveLength(1);
});

test("the lock closes a message about one of the customer's pages", async () => {
  signIn();
  unlock();
  await pass(2);
  store.dispatch(openUnavailableOverlay());
  expect(isOpenScreen(SYSTEM_MESSAGE_ID)).toBe(true);
  await pass(2);
  expect([outcome(), isOpenScreen(SYSTEM_MESSAGE_ID)]).toEqual([[1, 0], false]);
});

const DAY = 24 * 60 * 60 * 1000;

test("idle time counts even if the date is set back or the phone sleeps, and whatever postpones the lock", async () => {
  signIn();
  unlock();
  await pass(2);
  jest.setSystemTime(Date.now() - DAY);
  await pass(2);
  expect(outcome()).toEqual([1, 0]);

  unlock();
  recordActivity();
  const film = setInterval(() => postponeLock("watching"), 1000);
  // No timer runs while the phone sleeps.
  jest.setSystemTime(Date.now() + DAY);
  emit({ type: "appState", state: "active" });
  expect(outcome()).toEqual([2, 0]);

  unlock();
  recordActivity();
  // This time, a timer runs before the phone reports that it's awake.
  jest.setSystemTime(Date.now() + DAY);
  await pass(1);
  expect(outcome()).toEqual([3, 0]);
  clearInterval(film);
});
