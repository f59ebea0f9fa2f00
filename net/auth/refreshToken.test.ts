import { waitFor } from "@testing-library/react";
import { SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import { persistStore, store } from "@/framework/store/storeIndex";
import { calls, simulate } from "@/platform/simulator";
import { simulateFault } from "@/scripts/connectSandbox";
import {
  applySettings,
  newSignInCodes,
  passTime,
  requestTimes,
  resultOrError,
  signIn,
  startClock,
} from "@/scripts/requestHelpers";
import { getIsLogin, getJovId, getRefreshToken, getToken } from "./authSelectors";
import { refreshToken, renewTokenIfDue } from "./refreshToken";
import { requestToken } from "./requestToken";

type Fault = Omit<Parameters<typeof simulateFault>[0], "route">;

const renewal = (fault: Fault) => simulateFault({ route: "/api/tokens/vimo/renewal", ...fault });
const ENDED = { code: "ERROR04" };

let dispatched: jest.SpyInstance;
const signOuts = () => dispatched.mock.calls.filter(([action]) => action.type === SIGN_OUT_START).length;

beforeEach(async () => {
  await signIn();
  applySettings({ system: { fetchRetryCount: 3, fetchRetryDelay: [1, 3] } });
  // Presses "OK" in every dialog.
  simulate({ dialogs: { alert: 0 } });
  dispatched = jest.spyOn(store, "dispatch");
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<[name: string, fault: Fault, sent: number[], result: object | undefined, alerts: number, signOuts: number]>([
  ["503 each time", { status: 503 }, [0, 1, 4, 7], { status: 503 }, 0, 0],
  ["a web page", { body: "<html>" }, [0, 1, 4, 7], { name: "SyntaxError" }, 0, 0],
  ["no token", { body: {} }, [0, 1, 4, 7], { message: "The token service sent no token" }, 0, 0],
  ["500 twice", { status: 500, times: 2 }, [0, 1, 4], undefined, 0, 0],
  ["500 each time", { status: 500 }, [0, 1, 4, 7], { status: 500 }, 0, 0],
  ["500 with the end of the session", { status: 500, body: ENDED }, [0], { status: 500 }, 1, 1],
  ["401 with the end of the session", { status: 401, body: ENDED }, [0], { status: 401 }, 1, 1],
])("a renewal that receives %s", async (_, fault, sent, result, alerts, expectedSignOuts) => {
  await renewal(fault);
  startClock();
  const end = resultOrError(refreshToken());
  await passTime(10);
  if (result) expect(await end).toMatchObject(result);
  else expect(await end).toBeUndefined();
  expect(await requestTimes(/renewal/)).toEqual(sent);
  expect([calls("dialogs").length, signOuts()]).toEqual([alerts, expectedSignOuts]);
});

test.each<[when: string, renewAgain: () => Promise<void>, signOuts: number]>([
  ["stays signed in while the old token is valid", refreshToken, 0],
  [
    "is signed out when the old token has expired",
    () => {
      startClock(900);
      return refreshToken();
    },
    1,
  ],
  ["is signed out when a service rejects the old token", () => renewTokenIfDue(true), 1],
])("after the response to a renewal was lost, the customer %s", async (_, renewAgain, expectedSignOuts) => {
  const old = getRefreshToken(store.getState());
  await renewal({ cut: true, times: 1 });
  expect(await resultOrError(refreshToken(0))).toBeInstanceOf(Error);
  // By now, the service only accepts the new refresh token.
  expect(await resultOrError(renewAgain())).toMatchObject({ status: 401 });
  // The sign-out comes after a short delay, so that messages about failed requests appear first.
  if (expectedSignOuts > 0) await waitFor(() => expect(signOuts()).toBeGreaterThan(0));
  else await new Promise((resolve) => setTimeout(resolve, 400));
  expect([signOuts(), getRefreshToken(store.getState())]).toEqual([expectedSignOuts, old]);
});

test("a new token is saved before the renewal resolves", async () => {
  await persistStore();
  const old = getToken(store.getState());
  const writes = () => calls("secureStore").filter(({ name }) => name === "set").length;
  const before = writes();
  await refreshToken();
  expect(getToken(store.getState())).not.toBe(old);
  expect(writes()).toBeGreaterThan(before);
});

test.each<[name: string, fault: Fault, next: string | undefined, customer: string]>([
  ["nobody signed in", {}, undefined, ""],
  ["the next customer signed in", {}, "wong.kayan", "JOV1000002"],
  ["the next customer signed in, even if the renewal fails", { status: 500, body: ENDED }, "wong.kayan", "JOV1000002"],
])("a sign-out during a renewal leaves %s", async (_, fault, next, customer) => {
  await renewal({ ...fault, delay: 50 });
  const end = refreshToken();
  store.dispatch({ type: SIGN_OUT });
  if (next) await requestToken(...newSignInCodes(next));
  await end;
  expect([getIsLogin(store.getState()), getJovId(store.getState())]).toEqual([customer !== "", customer]);
  expect([calls("dialogs").length, signOuts()]).toEqual([0, 0]);
});

test("a renewal sends no request during a sign-in or another renewal", async () => {
  startClock();
  const refresh = getRefreshToken(store.getState());
  const all = [refreshToken(), refreshToken()];
  await passTime(0.5);
  await Promise.all(all);
  expect(getRefreshToken(store.getState())).not.toBe(refresh);

  const signingIn = requestToken(...newSignInCodes());
  await refreshToken();
  await passTime(0.5);
  await signingIn;
  expect(await requestTimes(/renewal/)).toEqual([0]);
});

test("no refresh token is sent to an insecure address", async () => {
  applySettings({ "vimo-login": { accessToken: { refreshAccessTokenApiUrl: "http://www.jov.example/token" } } });
  const before = calls("http").length;
  expect(await resultOrError(refreshToken())).toBeInstanceOf(Error);
  expect(calls("http")).toHaveLength(before);
});
