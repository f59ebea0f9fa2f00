import { SIGN_OUT } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { calls, emit, getSimulatedAnswers, simulate } from "@/platform/simulator";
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
import { getToken } from "./auth/authSelectors";
import { requestToken } from "./auth/requestToken";
import { duVirFetchWithToken } from "./duVirFetchWithToken";
import { isRefusal } from "./isRefusal";

type Fault = Omit<Parameters<typeof simulateFault>[0], "route">;

const ECHO = "http://localhost/api/services/echo";
const EXPIRED = { status: 401, body: { exp: "JWT TOKEN EXPIRED at noon" } };
const LOGGED_OUT = { code: 100, message: "user has logged out..." };

const echo = (fault: Fault) => simulateFault({ route: "/api/services/echo", ...fault });
const renewal = (fault: Fault) => simulateFault({ route: "/api/tokens/vimo/renewal", ...fault });

beforeEach(async () => {
  await signIn();
  applySettings({ system: { fetchRetryCount: 3, fetchRetryDelay: [1, 3] } });
  startClock();
});
afterEach(() => jest.useRealTimers());

test.each<[name: string, play: () => unknown, sent: number[], renewed: number[], outcome: object]>([
  ["a successful response", () => undefined, [0], [], { status: 200 }],
  ["500 twice", () => echo({ status: 500, times: 2 }), [0, 1, 4], [], { status: 200 }],
  ["500 each time", () => echo({ status: 500 }), [0, 1, 4, 7], [], { status: 500 }],
  ["401 for another reason", () => echo({ status: 401 }), [0, 1, 4, 7], [], { status: 401 }],
  ["401 and a web page", () => echo({ status: 401, body: "<html>" }), [0, 1, 4, 7], [], { status: 401 }],
  ["an expired token", () => echo({ ...EXPIRED, times: 1 }), [0, 0], [0], { status: 200 }],
  ["a token that is rejected each time", () => echo(EXPIRED), [0, 0, 1, 4, 7], [0], { status: 401 }],
  ["no network", () => emit({ type: "network", isConnected: false }), [], [], { message: "Network request failed" }],
])("a call with %s", async (_, play, sent, renewed, outcome) => {
  await play();
  const call = resultOrError(duVirFetchWithToken(ECHO));
  await passTime(10);
  expect(await call).toMatchObject(outcome);
  expect([await requestTimes(/echo/), await requestTimes(/renewal/)]).toEqual([sent, renewed]);
});

test("a call is cancelled after a timeout, and isn't repeated", async () => {
  const fetch = jest.fn((_url: unknown, _init?: RequestInit) => new Promise<never>(() => undefined));
  simulate({ http: { fetch } });
  const all = [duVirFetchWithToken(ECHO), duVirFetchWithToken(ECHO, { timeout: 7 })].map(resultOrError);
  await passTime(7);
  expect(await Promise.all(all)).toEqual([
    "request timeout: fetchConnectionTimeout=5",
    "request timeout: fetchConnectionTimeout=7",
  ]);
  // Otherwise, they would keep two of the few connections that a phone opens to a host.
  expect(fetch.mock.calls.map(([, init]) => init?.signal?.aborted)).toEqual([true, true]);
});

test.each([
  [403, [0], 403],
  [408, [0, 1], 200],
  [429, [0, 1], 200],
])("after a %i, callers that accept refusals have sent requests at %j, and get a %i", async (status, sent, result) => {
  await echo({ status, times: 1 });
  const call = duVirFetchWithToken(ECHO, {}, undefined, isRefusal);
  await passTime(2);
  expect(await call).toMatchObject({ status: result });
  expect(await requestTimes(/echo/)).toEqual(sent);
});

test("callers can accept a failure, and allow no retries", async () => {
  await echo({ status: 404, body: { reason: "no policy" } });
  const accept = jest.fn(async (_error, reply) => (await reply.json()).reason === "no policy");
  expect(await duVirFetchWithToken(ECHO, {}, undefined, accept)).toMatchObject({ status: 404 });
  expect(accept).toHaveBeenCalledTimes(1);
  expect(await resultOrError(duVirFetchWithToken(ECHO, {}, undefined, undefined, 0))).toMatchObject({ status: 404 });
});

test("a call with fewer retries begins with the shortest pause, too", async () => {
  await echo({ status: 500, times: 1 });
  const call = duVirFetchWithToken(ECHO, {}, undefined, undefined, 1);
  await passTime(5);
  expect(await call).toMatchObject({ status: 200 });
  expect(await requestTimes(/echo/)).toEqual([0, 1]);
});

test("a request contains the token, the caller's headers and the body as JSON", async () => {
  const options = { headers: { "content-TYPE": "", "X-Own": "1" }, body: { a: "b" } };
  const reply = await duVirFetchWithToken(ECHO, options, (sent) => {
    sent.headers["Accept-Language"] = "zh";
  });
  expect(await reply.json()).toMatchObject({
    method: "POST",
    body: '{"a":"b"}',
    headers: {
      authorization: `Bearer ${getToken(store.getState())}`,
      "content-type": "",
      "x-own": "1",
      "accept-language": "zh",
      "x-jovhk-msgid": expect.stringMatching(/^[\da-f-]{36}$/),
    },
  });
});

const fiveCalls = () => Promise.all([1, 2, 3, 4, 5].map(() => resultOrError(duVirFetchWithToken(ECHO))));

test.each<[name: string, play: () => unknown, sent: number[]]>([
  ["by the phone's clock", () => startClock(811), Array(5).fill(0)],
  ["according to the service", () => echo({ ...EXPIRED, times: 5 }), Array(10).fill(0)],
])("five calls at once renew the token only once if it has expired %s", async (_, play, sent) => {
  await play();
  const all = fiveCalls();
  await passTime(2);
  expect(await all).toEqual(Array(5).fill(expect.objectContaining({ status: 200 })));
  expect([await requestTimes(/renewal/), await requestTimes(/echo/)]).toEqual([[0], sent]);
});

/** Makes the token service never respond. */
function silenceTokenService(): void {
  const { fetch } = getSimulatedAnswers("http", { fetch: window.fetch });
  const partly: typeof fetch = (input, init) =>
    String(input).includes("renewal") ? new Promise(() => undefined) : fetch(input, init);
  simulate({ http: { fetch: partly } });
}

const ANSWERED = { status: 200 };
const DOWN = { status: 500 };

test.each<[name: string, age: number, play: () => unknown, sent: number[], renewed: number[], outcome: object]>([
  ["a token that is due", 301, () => renewal(DOWN), [0, 0, 0, 0, 0], [0], ANSWERED],
  ["a token that is due, and no response to its renewal", 301, silenceTokenService, [0, 0, 0, 0, 3], [], ANSWERED],
  ["an expired token", 811, () => renewal(DOWN), [], [0, 1, 4, 7], DOWN],
  [
    "a token that the service has rejected",
    0,
    () => Promise.all([echo(EXPIRED), renewal(DOWN)]),
    [0, 0, 0, 0, 0],
    [0, 1, 4, 7],
    DOWN,
  ],
])("if the renewal fails, calls with %s end soon", async (_, age, play, sent, renewed, outcome) => {
  startClock(age);
  await play();
  const all = fiveCalls();
  await passTime(7.5);
  expect(await all).toEqual(Array(5).fill(expect.objectContaining(outcome)));
  expect([await requestTimes(/echo/), await requestTimes(/renewal/)]).toEqual([sent, renewed]);
});

test.each<[name: string, next: string | undefined]>([
  ["nobody", undefined],
  ["another customer", "wong.kayan"],
])("a call ends with its customer's session if %s signs in next", async (_, next) => {
  await echo({ status: 500 });
  const call = resultOrError(duVirFetchWithToken(ECHO, { body: { note: "mine" } }));
  await passTime(0.5);
  store.dispatch({ type: SIGN_OUT });
  if (next) await requestToken(...newSignInCodes(next));
  await passTime(10);
  expect(await call).toEqual(LOGGED_OUT);
  expect(await requestTimes(/echo/)).toEqual([0]);
});

test("a response that arrives after the sign-out is ignored", async () => {
  const judge = jest.fn(() => true);
  const call = resultOrError(duVirFetchWithToken(ECHO, {}, () => store.dispatch({ type: SIGN_OUT }), judge));
  await passTime(5);
  expect(await call).toEqual(LOGGED_OUT);
  expect(judge).not.toHaveBeenCalled();
});

test.each(["http://www.jov.example/a", "//www.jov.example/a", "/api/services/echo", "https://jov.hk@evil.hk", ""])(
  "no token is sent to %j",
  async (url) => {
    const before = calls("http").length;
    expect(await resultOrError(duVirFetchWithToken(url))).toBeInstanceOf(Error);
    expect(calls("http")).toHaveLength(before);
  },
);
