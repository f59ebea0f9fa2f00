// Links with the customer's token, against the sandbox's token service.
import { OPEN_SYSTEM_MESSAGE_OVERLAY } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getToken } from "@/net/auth/authSelectors";
import { getPageToken } from "@/net/auth/renewTokenForPage";
import { CancelledError } from "@/net/stillUnlocked";
import { calls } from "@/platform/simulator";
import { holdResponses, simulateFault } from "@/scripts/connectSandbox";
import { passTime, requestTimes, resultOrError, signIn, startClock } from "@/scripts/requestHelpers";
import { openTokenLink } from "@/src/shared/links/openSecretLink";

const SOON = 10;
const LATE = 3600;

let isUnlocked: boolean;
let messages: number;
beforeEach(async () => {
  await signIn();
  isUnlocked = true;
  messages = 0;
  reducerRegistry.register("system", "lock", () => ({ unlocked: isUnlocked }));
  reducerRegistry.register("sample", "messages", (_state, { type }) => {
    if (type === OPEN_SYSTEM_MESSAGE_OVERLAY) messages += 1;
    return null;
  });
  reducerRegistry.replaceReducers();
});
afterEach(() => jest.useRealTimers());

test.each<[when: string, secondsLater: number, lock: boolean, status: number, renewals: number, token: string]>([
  ["soon after the sign-in, a link gets the stored token", SOON, false, 200, 0, "the first"],
  ["an hour later, a link gets a new token", LATE, false, 200, 1, "another"],
  ["an hour later, a message is shown if the renewal fails", LATE, false, 403, 1, "a message"],
  ["while the app is locked, a link gets no token", LATE, true, 200, 0, "none"],
])("%s", async (_when, secondsLater, lock, status, renewals, expected) => {
  const first = getToken(store.getState());
  isUnlocked = !lock;
  store.dispatch({ type: "LOCKED" });
  if (status !== 200) await simulateFault({ route: "/api/tokens/vimo/renewal", status, body: { code: "ERROR04" } });
  startClock(secondsLater);
  const end = resultOrError(openTokenLink((state) => `vivuzizersit://page?token=${getPageToken(state)}`));
  await passTime(1);
  await end;
  const [link] = calls("links").map(({ args }) => String(args[0]).split("=")[1]);
  const known = new Map([
    [first, "the first"],
    ["", "none"],
  ]);
  const outcome = messages ? "a message" : (known.get(String(link)) ?? "another");
  expect([outcome, (await requestTimes(/vimo.renewal/)).length]).toEqual([expected, renewals]);
});

test("if the app locks at the moment when the renewal fails, no message covers the first screen", async () => {
  await simulateFault({ route: "/api/tokens/vimo/renewal", status: 403, body: { code: "ERROR04" } });
  const goOn = holdResponses("/api/tokens/vimo/renewal");
  startClock(LATE);
  const end = resultOrError(openTokenLink(() => "vivuzizersit://page"));
  await passTime(1);
  // When a phone wakes up, the app locks and the response arrives at the same moment.
  isUnlocked = false;
  goOn();
  jest.useRealTimers();
  store.dispatch({ type: "LOCKED" });
  expect([await end, messages]).toEqual([expect.any(CancelledError), 0]);
});
