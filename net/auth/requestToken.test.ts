import { SIGN_OUT } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { getSimulatedAnswers, simulate } from "@/platform/simulator";
import { holdResponses, simulateFault } from "@/scripts/connectSandbox";
import {
  applySettings,
  newSignInCodes,
  passTime,
  requestTimes,
  resultOrError,
  startClock,
  startSignedOut,
} from "@/scripts/requestHelpers";
import { getAdditionalAccessTokens, getIsLogin, getJovId } from "./authSelectors";
import { requestToken } from "./requestToken";
import { FETCH_ACCESS_TOKEN_FAILURE } from "./tokenActions";

const scopes = () => getAdditionalAccessTokens(store.getState()).map(({ scope }) => scope);
const main = (status: number, times?: number) => simulateFault({ route: "/api/tokens/vimo/exchange", status, times });
const all = (status: number, times?: number) =>
  Promise.all(
    ["vimo", ...BOTH].map((scope) => simulateFault({ route: `/api/tokens/${scope}/exchange`, status, times })),
  );

let dispatched: jest.SpyInstance;
const failures = () => dispatched.mock.calls.filter(([action]) => action.type === FETCH_ACCESS_TOKEN_FAILURE).length;

beforeEach(async () => {
  await startSignedOut();
  applySettings({ system: { fetchRetryCount: 2, fetchRetryDelay: [1, 3] } });
  dispatched = jest.spyOn(store, "dispatch");
  startClock();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const BOTH = ["tivara", "wellness"];

test.each<[name: string, play: () => unknown, sent: number[], customer: string, scopes: string[]]>([
  ["no errors", () => undefined, [0], "JOV1000001", BOTH],
  ["503 once", () => main(503, 1), [0, 1], "JOV1000001", BOTH],
  ["503 once from every scope", () => all(503, 1), [0, 1], "JOV1000001", BOTH],
  [
    "an error for one scope",
    () => simulateFault({ route: "/api/tokens/tivara/*", status: 500 }),
    [0],
    "JOV1000001",
    ["wellness"],
  ],
  ["no response for one scope", () => holdResponses("tivara"), [0], "JOV1000001", ["wellness"]],
])("a sign-in with %s succeeds", async (_, play, sent, customer, tokens) => {
  await play();
  const end = requestToken(...newSignInCodes());
  await passTime(5);
  await end;
  expect([getJovId(store.getState()), scopes(), failures()]).toEqual([customer, tokens, 0]);
  expect(await requestTimes(/vimo.exchange/)).toEqual(sent);
});

test("an additional scope's token is ignored if it arrives after the sign-out", async () => {
  const release = holdResponses("tivara");
  await requestToken(...newSignInCodes());
  store.dispatch({ type: SIGN_OUT });
  await requestToken(newSignInCodes("wong.kayan")[0]);
  release();
  await passTime(1);
  expect([getJovId(store.getState()), scopes()]).toEqual(["JOV1000002", []]);
  expect(await requestTimes(/tivara.exchange/)).toHaveLength(1);
});

test("a sign-in that the customer has left signs nobody in later, and the next one doesn't wait for it", async () => {
  const http = getSimulatedAnswers("http", { fetch: window.fetch });
  const release = holdResponses("vimo/exchange");
  let isOpen = true;
  const first = requestToken(newSignInCodes()[0], {}, () => isOpen);
  isOpen = false;
  simulate({ http });
  await requestToken(newSignInCodes("wong.kayan")[0]);
  release();
  await first;
  expect([getJovId(store.getState()), failures()]).toEqual(["JOV1000002", 0]);
});

test.each<[name: string, play: () => unknown, sent: number[]]>([
  ["503 each time", () => main(503), [0, 1, 4]],
  [
    "503 for longer than the longest wait",
    async () => {
      applySettings({ system: { fetchRetryCount: 10, fetchRetryDelay: [1, 3, 5, 7] } });
      await main(503);
    },
    [0, 1, 4, 9],
  ],
  // After a 500, there are no retries: the customer has to sign in again.
  ["500", () => main(500), [0]],
  ["an insecure address", () => applySettings({ "vimo-login": { accessToken: {} } }), []],
])("a sign-in with %s reports one failure", async (_, play, sent) => {
  await play();
  const end = resultOrError(requestToken(...newSignInCodes()));
  await passTime(20);
  await end;
  expect([getIsLogin(store.getState()), failures()]).toEqual([false, 1]);
  expect(await requestTimes(/vimo.exchange/)).toEqual(sent);
});
