// Tests the tracker's setup, from the home screen to the uploaded steps, and what happens if a request fails.
import { waitFor } from "@testing-library/react";
import { APP_STATE_FOREGROUND } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { simulate } from "@/platform/simulator";
import { playFault } from "@/scripts/connectSandbox";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import { checkAgreeAktivoTnc, syncAktivoRequest } from "./actions/aktivoActions";
import { alerts, begin, connectPhone, SETTINGS, sent, settle, showPage, uploads, visitHome } from "./testTracker";

const CONSENTS = "/api/customer-state/vimo/jovGoalDisclaimer";
const CREDENTIALS = "/api/tracker/credentials";
const LOGIN = "/phone/tracker/login";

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
    () => playFault({ route: LOGIN, status: 500 }),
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
  await connectPhone();
  await showPage(SETTINGS);
  await fail();
  await visitHome();
  await settle(150);
  expect([outcomes(), alerts(), (await uploads()).length > 0]).toEqual([actions, told, isUploaded]);
  // No source is left with a spinner.
  expect(getDeviceConfig(store.getState(), "Garmin").loading).toBe(false);
});

test.each([
  ["the read of the terms", { route: CONSENTS, status: 500 }],
  ["the request for credentials", { route: CREDENTIALS, status: 403 }],
  ["the platform's sign-in", { route: LOGIN, status: 500 }],
])("%s failed, and the customer's next return to the app makes it good", async (_what, fault) => {
  await connectPhone();
  await playFault(fault);
  await visitHome();
  await settle(150);
  await playFault({ route: fault.route });
  expect(await uploads()).toEqual([]);
  store.dispatch({ type: APP_STATE_FOREGROUND });
  await waitFor(async () => expect(await uploads()).toHaveLength(1));
});

test("a month of steps is sent once, however many ask for it at the same moment", async () => {
  await connectPhone();
  await playFault({ route: "/phone/tracker/hours", delay: 100 });
  await visitHome();
  store.dispatch({ type: APP_STATE_FOREGROUND });
  store.dispatch(syncAktivoRequest());
  await settle(200);
  expect(await uploads()).toHaveLength(1);
});

test("consents that nobody has read yet don't count as refused", async () => {
  store.dispatch(checkAgreeAktivoTnc());
  await settle();
  expect(sent).toEqual(["CHECK_AGREE_AKTIVO_TNC", "CHECK_AGREE_AKTIVO_TNC_FAILURE"]);
});
