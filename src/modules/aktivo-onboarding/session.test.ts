// Tests the tracker's login: after a restart of the app, and for the next customer on the same phone.

import { waitFor } from "@testing-library/react";
import { APP_STATE_FOREGROUND, SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { request } from "@/platform/http/http";
import { calls, simulate } from "@/platform/simulator";
import * as secureStore from "@/platform/storage/secureStore";
import * as tracker from "@/platform/vendors/tracker";
import { simulateFault } from "@/scripts/connectSandbox";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import { connectDevice, disconnectTracker, fetchConnectInfo } from "./actions/aktivoActions";
import { cleanUpTracker, restoreAktivoSession } from "./session";
import { begin, connectPhone, sent, signInAs, uploads, visitHome, whenIdle } from "./testTracker";

const ITEM = "aktivoData";
const trackerCalls = () => calls("tracker").map(({ name }) => name);

const upload = () => waitFor(() => expect(sent).toContain("SYNC_AKTIVO_SUCCESS"), { timeout: 4000 });

/** Sets the tracker up as the home screen does, and waits for the upload. */
async function setUp(account?: string): Promise<void> {
  await connectPhone(account);
  await visitHome();
  await upload();
}

beforeEach(() => begin());
afterEach(() => jest.restoreAllMocks());

test("the next start restores the login, and stores the tokens that the platform has renewed", async () => {
  await request("/sandbox/tokens", { method: "POST", body: '{ "expiresIn": 1 }' });
  await setUp();
  const stored = await secureStore.get(ITEM);
  await whenIdle(1000);
  await restoreAktivoSession();
  const renewed = await secureStore.get(ITEM);
  expect(renewed?.split(",")).toEqual(["AK-0005", expect.any(String), expect.any(String)]);
  expect(renewed).not.toBe(stored);
});

test.each([
  ["there is none", null],
  ["a part is missing", "AK-0005,token"],
  ["a part is empty", "AK-0005,token,"],
])("without a complete stored login, the start doesn't sign in: %s", async (_when, stored) => {
  if (stored) await secureStore.set(ITEM, stored);
  await restoreAktivoSession();
  expect([trackerCalls(), await secureStore.get(ITEM)]).toEqual([[], stored]);
});

test("no login stays stored if the customer signs out before the platform responds", async () => {
  await setUp();
  await simulateFault({ route: "/phone/tracker/login", delay: 100 });
  const restore = restoreAktivoSession();
  await cleanUpTracker();
  await restore;
  expect(await secureStore.get(ITEM)).toBeNull();
});

test.each(["rejects", "never settles"] as const)(
  "the sign-out completes even if the tracker's own sign-out %s",
  async (outcome) => {
    await setUp();
    simulate({ tracker: { invalidateUser: outcome } });
    const start = Date.now();
    await cleanUpTracker();
    expect(Date.now() - start).toBeLessThan(3500);
    expect([sent.at(-1), await secureStore.get(ITEM)]).toEqual(["AKTIVO_INVALIDATE_USER_COMPLETE", null]);
  },
);

test.each(["rejects", "never settles"] as const)("the login ends even if the tracker's start %s", async (outcome) => {
  await setUp();
  simulate({ tracker: { initialize: outcome } });
  await cleanUpTracker();
  expect(sent.at(-1)).toBe("AKTIVO_INVALIDATE_USER_COMPLETE");
  await expect(tracker.getUserAuthInfo()).rejects.toThrow("Nobody is signed in");
});

async function signOut(): Promise<void> {
  store.dispatch({ type: SIGN_OUT_START });
  await cleanUpTracker();
  store.dispatch({ type: SIGN_OUT });
}

const isPhoneConnected = () => getDeviceConfig(store.getState(), "AppleHealth").connected;

test("the next customer has to connect the phone again, even if the tracker is still signed in as the last one", async () => {
  await setUp();
  simulate({ tracker: { invalidateUser: "rejects" } });
  await signOut();

  await signInAs("waikeung.ng@example.com");
  await visitHome();
  await whenIdle(150);
  store.dispatch({ type: APP_STATE_FOREGROUND });
  await whenIdle(150);
  expect([isPhoneConnected(), await uploads()]).toEqual([false, [expect.objectContaining({ userId: "AK-0005" })]]);

  store.dispatch(connectDevice("AppleHealth"));
  await upload();
  expect([isPhoneConnected(), (await uploads()).map(({ userId }) => userId)]).toEqual([true, ["AK-0005", "AK-0006"]]);
});

test("the phone is still connected after the same customer signs in again", async () => {
  await setUp();
  await signOut();
  await signInAs("85366234567");
  await visitHome();
  await upload();
  expect(isPhoneConnected()).toBe(true);
});

test("if the last customer's login comes back late, it doesn't get the next customer's steps", async () => {
  await setUp();
  await simulateFault({ route: "/phone/tracker/login", body: {} });
  await tracker.authenticateUser("AK-0001", "token", "token");
  store.dispatch({ type: APP_STATE_FOREGROUND });
  await whenIdle(150);
  expect((await uploads()).map(({ userId }) => userId)).toEqual(["AK-0005", "AK-0005"]);
});

test("the next customer can't see or change the last one's watches, even if the tracker is still signed in as them", async () => {
  await signInAs("waikeung.ng@example.com");
  await setUp("AK-0006");
  expect(getDeviceConfig(store.getState(), "Garmin").connected).toBe(true);
  simulate({ tracker: { invalidateUser: "rejects" } });
  await signOut();

  await signInAs("85366234567");
  await simulateFault({ route: "/phone/tracker/login", status: 500 });
  await visitHome();
  await whenIdle(150);
  store.dispatch(fetchConnectInfo());
  await whenIdle();
  expect(getDeviceConfig(store.getState(), "Garmin")).toMatchObject({ connected: false, loading: false });
  store.dispatch(connectDevice("Fitbit"));
  store.dispatch(disconnectTracker({ device: "Garmin" }));
  await whenIdle(150);
  expect(trackerCalls()).not.toContain("getDeviceAuthURL");
  expect(trackerCalls()).not.toContain("disconnectDevice");
});
