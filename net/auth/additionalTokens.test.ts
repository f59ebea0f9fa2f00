import { SIGN_OUT } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import { simulateFault } from "@/scripts/connectSandbox";
import { applySettings, passTime, requestTimes, resultOrError, signIn, startClock } from "@/scripts/requestHelpers";
import { validateAdditionalAccessToken } from "./additionalTokens";
import { getAdditionalAccessTokens } from "./authSelectors";

const NOT_AVAILABLE = "additionalAccessTokens or additionalAccessTokensConfig not available";
const renewal = (status?: number) => simulateFault({ route: "/api/tokens/tivara/renewal", status });
const tokenOf = (scope: string) =>
  getAdditionalAccessTokens(store.getState()).find((one) => one.scope === scope)?.token;

beforeEach(async () => {
  await signIn();
  applySettings({ system: { fetchRetryCount: 2, fetchRetryDelay: [1, 3] } });
});
afterEach(() => jest.useRealTimers());

test.each<[name: string, age: number, play: () => unknown, sent: number[], result: unknown]>([
  ["is left alone while it's new", 299, () => undefined, [], undefined],
  ["is renewed once if it's due", 301, () => undefined, [0], undefined],
  [
    "stays the same after retries if the service is down",
    301,
    () => renewal(503),
    [0, 1, 4],
    "refreshAdditionalToken failure...",
  ],
  [
    "stays the same without a retry after a 500",
    301,
    () => renewal(500),
    [0],
    expect.objectContaining({ status: 500 }),
  ],
])("an additional scope's token %s", async (_, age, play, sent, result) => {
  const before = tokenOf("tivara");
  await play();
  startClock(age);
  const all = Promise.all([1, 2, 3].map(() => resultOrError(validateAdditionalAccessToken("tivara"))));
  await passTime(5);
  expect(await all).toEqual([result, result, result]);
  expect(await requestTimes(/renewal/)).toEqual(sent);
  expect(tokenOf("tivara") !== before).toBe(sent.length > 0 && result === undefined);
});

test("a renewal that has failed doesn't keep the next one from trying", async () => {
  const before = tokenOf("tivara");
  await renewal(500);
  startClock(301);
  for (const status of [500, undefined]) {
    await renewal(status);
    const end = resultOrError(validateAdditionalAccessToken("tivara"));
    await passTime(1);
    expect(await end).toEqual(status && expect.objectContaining({ status }));
  }
  expect(tokenOf("tivara")).not.toBe(before);
});

test("a scope without a token causes an error", async () => {
  expect(await resultOrError(validateAdditionalAccessToken("unknown"))).toBe(NOT_AVAILABLE);
});

test("a sign-out during a renewal leaves no token", async () => {
  startClock(301);
  const end = resultOrError(validateAdditionalAccessToken("tivara"));
  store.dispatch({ type: SIGN_OUT });
  await passTime(1);
  expect(await end).toBe(NOT_AVAILABLE);
  expect(getAdditionalAccessTokens(store.getState())).toEqual([]);
});

test("no refresh token is sent to an insecure address", async () => {
  const open = { scope: "tivara", refreshAccessTokenApiUrl: "http://www.jov.example/token" };
  applySettings({ "vimo-login": { additionalAccessTokens: [open] } });
  const before = calls("http").length;
  expect(await resultOrError(validateAdditionalAccessToken("tivara"))).toBeInstanceOf(Error);
  expect(calls("http")).toHaveLength(before);
});
