// Tests the tracker's setup, from the home screen to the uploaded steps, and what happens if a request fails.
import { waitFor } from "@testing-library/react";
import { APP_STATE_FOREGROUND } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { simulate } from "@/platform/simulator";
import { simulateFault } from "@/scripts/connectSandbox";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import { checkAgreeAktivoTnc, syncAktivoRequest } from "./actions/aktivoActions";
import { alerts, begin, connectPhone, SETTINGS, sent, showPage, uploads, visitHome, whenIdle } from "./testTracker";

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
  ["nothing fails", () => undefined, [...GOOD, "LOGIN_AKTIVO_SUCCESS", "SYNC_AKTIVO_SUCCESS"], [], true],
  ["the consents can't be read", () => simulateFault({ route: CONSENTS, status: 500 }), UNREAD, [], false],
  [
    "the consents aren't valid JSON",
    () => simulateFault({ route: CONSENTS, body: [{ custKey: "jovGoalDisclaimer", custValue: "%7B" }] }),
    UNREAD,
    [],
    false,
  ],
  [
    "the request for credentials fails",
    () => simulateFault({ route: CREDENTIALS, status: 403 }),
    [...GOOD, "AKTIVO_CALL_FAILURE"],
    ["(EXP-E01)"],
    false,
  ],
  ["the response has no credentials", () => simulateFault({ route: CREDENTIALS, body: {} }), GOOD, [], false],
  [
    "one of the credentials is missing",
    () => simulateFault({ route: CREDENTIALS, body: { retrieveAktivoToken: { access_token: "a", aktivo_id: "b" } } }),
    GOOD,
    [],
    false,
  ],
  [
    "the platform's sign-in fails",
    () => simulateFault({ route: LOGIN, status: 500 }),
    [...GOOD, "LOGIN_AKTIVO_FAILURE", "AKTIVO_CALL_FAILURE"],
    ["(EXP-A01)"],
    false,
  ],
  [
    "the list of watches can't be read",
    () => simulateFault({ route: "/phone/tracker/devices", status: 500 }),
    [...GOOD, "LOGIN_AKTIVO_SUCCESS", "SYNC_AKTIVO_SUCCESS"],
    [],
    true,
  ],
  [
    "the upload fails",
    () => simulateFault({ route: "/phone/tracker/hours", status: 500 }),
    [...GOOD, "LOGIN_AKTIVO_SUCCESS"],
    [],
    false,
  ],
])("the setup, if %s", async (_what, fail, actions, shownAlerts, isUploaded) => {
  simulate({ dialogs: { alert: 0 } });
  await connectPhone();
  await showPage(SETTINGS);
  await fail();
  await visitHome();
  await whenIdle(150);
  expect([outcomes(), alerts(), (await uploads()).length > 0]).toEqual([actions, shownAlerts, isUploaded]);
  // No source is left with a spinner.
  expect(getDeviceConfig(store.getState(), "Garmin").loading).toBe(false);
});

test.each([
  ["the consents couldn't be read", { route: CONSENTS, status: 500 }],
  ["the request for credentials failed", { route: CREDENTIALS, status: 403 }],
  ["the platform's sign-in failed", { route: LOGIN, status: 500 }],
])("the next return to the app repeats the setup if %s", async (_what, fault) => {
  await connectPhone();
  await simulateFault(fault);
  await visitHome();
  await whenIdle(150);
  await simulateFault({ route: fault.route });
  expect(await uploads()).toEqual([]);
  store.dispatch({ type: APP_STATE_FOREGROUND });
  await waitFor(async () => expect(await uploads()).toHaveLength(1));
});

test("a month of steps is uploaded once, even if several uploads are requested at the same time", async () => {
  await connectPhone();
  await simulateFault({ route: "/phone/tracker/hours", delay: 100 });
  await visitHome();
  store.dispatch({ type: APP_STATE_FOREGROUND });
  store.dispatch(syncAktivoRequest());
  await whenIdle(200);
  expect(await uploads()).toHaveLength(1);
});

test("consents that haven't been read yet don't count as refused", async () => {
  store.dispatch(checkAgreeAktivoTnc());
  await whenIdle();
  expect(sent).toEqual(["CHECK_AGREE_AKTIVO_TNC", "CHECK_AGREE_AKTIVO_TNC_FAILURE"]);
});
