import { refreshToken } from "@/net/auth/refreshToken";
import { markHandled } from "@/platform/markHandled";
import { simulateFault } from "@/scripts/connectSandbox";
import { passTime, requestTimes, signIn, startClock } from "@/scripts/requestHelpers";
import { fetchAccessToken } from "./exchangeToken";

afterEach(() => jest.useRealTimers());

test("a partner's token loads even if the customer's can't be renewed, without waiting for another attempt", async () => {
  await signIn();
  await simulateFault({ route: "/api/tokens/vimo/renewal", status: 500 });
  startClock();
  markHandled(refreshToken());
  await passTime(0.2);
  const opened = fetchAccessToken("http://localhost/api/partner-services/exchange/theratalk");
  await passTime(0.2);
  expect(await opened).toEqual(expect.any(String));
  expect(await requestTimes(/renewal/)).toEqual([0]);
});
