// The way from the home screen to the customer's steps on the platform, and what becomes of it when a call fails.
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { simulate } from "@/platform/simulator";
import { playFault } from "@/scripts/connectSandbox";
import { getDeviceConfig } from "./selectors";
import { alerts, allowSteps, begin, sent, settle, uploads, visitHome } from "./testTracker";

const CONSENTS = "/api/customer-state/vimo/jovGoalDisclaimer";
const CREDENTIALS = "/api/tracker/credentials";

const outcomes = () =>
  sent.filter((type) => /^(CHECK_AGREE|INIT|LOGIN|SYNC|AKTIVO_CALL|FETCH_CONNECT_INFO_F)/.test(type));

beforeEach(() => begin());
afterEach(() => jest.restoreAllMocks());

const GOOD = ["CHECK_AGREE_AKTIVO_TNC_SUCCESS", "INIT_AKTIVO_SUCCESS"];
const UNREAD = ["CHECK_AGREE_AKTIVO_TNC_FAILURE", "INIT_AKTIVO_SUCCESS", "FETCH_CONNECT_INFO_FAILURE"];

test.each<[string, () => unknown, actions: string[], alert: string[], isUploaded: boolean]>([
  ["nothing", () => undefined, [...GOOD, "LOGIN_AKTIVO_SUCCESS", "SYNC_AKTIVO_SUCCESS"], [], true],
  ["the read of the terms", () => playFault({ route: CONSENTS, status: 500 }), UNREAD, [], false],
  [
    "the terms' value",
    () => playFault({ route: CONSENTS, body: [{ custKey: "jovGoalDisclaimer", custValue: "%7B" }] }),
    UNREAD,
    [],
    false,
  ],
  [
    "the request for credentials",
    () => playFault({ route: CREDENTIALS, status: 403 }),
    [...GOOD, "AKTIVO_CALL_FAILURE"],
    ["(EXP-E01)"],
    false,
  ],
  ["the credentials' reply", () => playFault({ route: CREDENTIALS, body: {} }), GOOD, [], false],
  [
    "one of the credentials",
    () => playFault({ route: CREDENTIALS, body: { retrieveAktivoToken: { access_token: "a", aktivo_id: "b" } } }),
    GOOD,
    [],
    false,
  ],
  [
    "the platform's sign-in",
    () => playFault({ route: "/phone/tracker/login", status: 500 }),
    [...GOOD, "LOGIN_AKTIVO_FAILURE", "AKTIVO_CALL_FAILURE"],
    ["(EXP-A01)"],
    false,
  ],
  [
    "the list of watches",
    () => playFault({ route: "/phone/tracker/devices", status: 500 }),
    [...GOOD, "LOGIN_AKTIVO_SUCCESS", "SYNC_AKTIVO_SUCCESS"],
    [],
    true,
  ],
  [
    "the upload",
    () => playFault({ route: "/phone/tracker/hours", status: 500 }),
    [...GOOD, "LOGIN_AKTIVO_SUCCESS"],
    [],
    false,
  ],
])("%s fails", async (_what, fail, actions, told, isUploaded) => {
  simulate({ dialogs: { alert: 0 } });
  await allowSteps();
  ScreenIdStack.screenAppear("aktivo-onboarding/trackerSettingsScreen");
  await fail();
  await visitHome();
  await settle(150);
  expect([outcomes(), alerts(), (await uploads()).length > 0]).toEqual([actions, told, isUploaded]);
  // No row of the settings goes on spinning.
  expect(getDeviceConfig(store.getState(), "Garmin").loading).toBe(false);
});
