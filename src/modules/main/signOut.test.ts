// Tests that a sign-out completes, even if the app is killed meanwhile.
import * as types from "@/framework/actionTypes";
import { logQueue } from "@/framework/log/LogQueue";
import { bootstrap } from "@/framework/navigation/navigationService";
import { persistor, store } from "@/framework/store/storeIndex";
import { cachePostLogin, getCachedPostLogin } from "@/framework/system/configCaches";
import { openUnavailableOverlay } from "@/framework/system/requests";
import { appStateForeground } from "@/framework/system/systemActions";
import { getIsLogin } from "@/net/auth/authSelectors";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import { stillUnlocked } from "@/net/stillUnlocked";
import { getSetting, setSetting } from "@/platform/device/nativeSettings";
import { alert } from "@/platform/dialogs/dialogs";
import { isQuestionOpen } from "@/platform/dialogs/questions";
import { openDocument } from "@/platform/media/documentViewer";
import { isOpenScreen, isScreenOpen } from "@/platform/navigation/navigation";
import { simulate } from "@/platform/simulator";
import { folders, remove, writeText } from "@/platform/storage/files";
import * as plainStore from "@/platform/storage/plainStore";
import * as secureStore from "@/platform/storage/secureStore";
import * as analytics from "@/platform/vendors/analytics";
import { localAuthPasscodeSuccess, updateAuthPasscode } from "@/src/shared/identity/actions/authActions";
import { SYSTEM_MESSAGE_ID } from "@/src/shared/messages/systemMessage";
import { answer, configured, json, launch, prepare, sent, start, until, untilSent } from "./testApp";

const NAME = "REMEMBER_ME_PERSIST_LOGIN_ID";

const soon = () => new Promise((resolve) => setTimeout(resolve, 50));

/** Simulates that the app is killed and its code loads again. The new process has a feature with this `onSignOut`. */
function killApp(onSignOut: () => Promise<unknown>): void {
  prepare([["sample-farewell", { load: () => ({}), onSignOut }]]);
}

const tokens = { token: "t", refreshToken: "r", fetchTime: "", expiresIn: 900, refreshTokenExpiresIn: 900 };

async function signIn(): Promise<void> {
  store.dispatch(fetchAccessTokenSuccess(tokens));
  store.dispatch(localAuthPasscodeSuccess({ passcodeHash: "hash", passcodeSalt: "salt" }));
  await plainStore.set(NAME, "taiman.chan");
  await persistor()?.flush();
}

beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  killApp(() => new Promise(() => undefined));
  await launch();
  await signIn();
});
afterEach(() => jest.restoreAllMocks());

test.each<[who: string, play: () => unknown, name: string | null]>([
  ["was signing out", () => store.dispatch({ type: types.SIGN_OUT_START }), "taiman.chan"],
  [
    "hadn't created a PIN yet",
    async () => {
      store.dispatch(updateAuthPasscode(""));
      await persistor()?.flush();
    },
    "taiman.chan",
  ],
  ["asked for a reset", () => setSetting("ResetData", "1"), null],
  ["removed the app", () => remove(`${folders().documents}/sys.init`), "taiman.chan"],
])("a customer who %s is signed out before the next launch shows anything", async (_who, play, name) => {
  await play();
  await soon();
  const found: unknown[] = [];
  const onSignOut = async () => {
    await soon();
    found.push([getIsLogin(store.getState()), sent(types.LOAD_DEVICE_INFO).length]);
  };
  killApp(onSignOut);
  await launch();
  expect([getIsLogin(store.getState()), await plainStore.get(NAME)]).toEqual([false, name]);

  await persistor()?.flush();
  killApp(onSignOut);
  await launch();
  // `onSignOut` has run only once: while the customer was still in the state, and before the first screen.
  expect(found).toEqual([[true, 0]]);
});

test("a customer whose sign-in the phone has lost is signed out like others, and only once", async () => {
  const onSignOut = jest.fn(async () => undefined);
  await cachePostLogin({ moduleConfig: { version: "1" } });
  for (const key of await secureStore.keys()) await secureStore.remove(key);
  for (let launches = 0; launches < 2; launches += 1) {
    killApp(onSignOut);
    await launch();
    await persistor()?.flush();
  }
  expect([onSignOut.mock.calls.length, await getCachedPostLogin()]).toEqual([1, null]);
});

test("during a sign-out the customer's screens are closed, and late documents are dropped", async () => {
  await start();
  store.dispatch(localAuthPasscodeSuccess());
  const onClose = jest.fn();
  await writeText("/documents/Contract.pdf", "%PDF");
  await openDocument("/documents/Contract.pdf", { onClose });
  store.dispatch(openUnavailableOverlay());
  expect(isOpenScreen(SYSTEM_MESSAGE_ID)).toBe(true);
  const document = stillUnlocked(soon());
  store.dispatch({ type: types.SIGN_OUT_START });
  await expect(document).rejects.toThrow("The customer has gone");
  // The loading overlay is over the splash screen.
  await until("system/loading");
  const open = [isScreenOpen("sample/home"), isOpenScreen(SYSTEM_MESSAGE_ID)];
  expect([open, onClose.mock.calls.length]).toEqual([[false, false], 1]);
});

test("a sign-out closes open questions, but not the alert that explains it", async () => {
  killApp(async () => undefined);
  await launch();
  await start();
  const question = alert({ message: "Is your screen visible to others?" });
  store.dispatch({ type: types.SIGN_OUT_START });
  alert({ message: "You have tried too often" });
  expect(await question).toBeNull();
  await untilSent(types.APP_START_COMPLETED, 2);
  expect(isQuestionOpen()).toBe(true);
});

test("screens after a sign-out aren't reported in the customer's name", async () => {
  const modules = { system: {}, sample: {}, "google-analytics": { appId: "app" } };
  killApp(async () => undefined);
  answer(() => json(configured({ modules })));
  let userId = "";
  const views: [screen: unknown, userId: string][] = [];
  jest.spyOn(analytics, "setUserId").mockImplementation((id) => {
    userId = id;
  });
  jest.spyOn(analytics, "logEvent").mockImplementation(async (_event, params) => {
    views.push([params.screen_path, userId]);
  });
  await launch();
  store.dispatch(fetchAccessTokenSuccess({ ...tokens, token: `.${btoa('{"sub":"JOV1"}')}.` }));
  await start();
  await soon();
  expect(userId).toBe("JOV1");
  views.length = 0;
  store.dispatch({ type: types.SIGN_OUT_START });
  await untilSent(types.APP_START_COMPLETED, 2);
  await soon();
  expect(views).toContainEqual(["sample/home", ""]);
  expect(views.filter(([, id]) => id)).toEqual([]);
});

test("a customer who has only locked the app stays signed in", async () => {
  const onSignOut = jest.fn(async () => undefined);
  killApp(onSignOut);
  await launch();
  expect([getIsLogin(store.getState()), onSignOut.mock.calls]).toEqual([true, []]);
});

test("a reset that is requested while the app is open signs the customer out", async () => {
  killApp(async () => undefined);
  await launch();
  await start();
  await setSetting("ResetData", "1");
  store.dispatch(appStateForeground(Date.now()));
  await untilSent(types.APP_START_COMPLETED, 2);
  expect(sent(types.CLEAR_PERSISTED_DATA)).toHaveLength(1);
  expect([getIsLogin(store.getState()), await getSetting("ResetData"), await plainStore.get(NAME)]).toEqual([
    false,
    "0",
    null,
  ]);
});

test("a sign-out completes even if the phone can't save anything, and the log reports that", async () => {
  const onSignOut = jest.fn(soon);
  killApp(onSignOut);
  await launch();
  await setSetting("ResetData", "1");
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  jest.spyOn(secureStore, "set").mockRejectedValue(new Error("The disk is full"));
  store.dispatch({ type: types.SIGN_OUT_START });
  await onSignOut.mock.results[0]?.value;
  expect([sent(types.SIGN_OUT).length, await getSetting("ResetData")]).toEqual([0, "1"]);
  await untilSent(types.SIGN_OUT);
  expect(await getSetting("ResetData")).toBe("0");
  expect(logQueue.getLogs().map(({ message }) => message)).toContain("The state couldn't be saved: The disk is full");
});

test("on Android a sign-in without a PIN ends at the next launch, even in the same process", async () => {
  simulate({ device: { os: "android" } });
  killApp(async () => undefined);
  await launch();
  store.dispatch(updateAuthPasscode(""));
  await bootstrap();
  await untilSent(types.APP_START_COMPLETED);
  await until("sample/home");
  expect(getIsLogin(store.getState())).toBe(false);
});
