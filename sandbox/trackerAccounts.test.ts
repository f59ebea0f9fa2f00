import type { Browser } from "./browsers";
import { accountOf, daysReached, takeHours } from "./trackerAccounts";

const DAY = 24 * 60 * 60 * 1000;
const browser = (): Browser => ({ id: "", faults: [], requests: [], data: new Map() });

test.each<[string, steps: Record<string, number>, daysAgo: number, joinedDaysAgo: number, reached: number]>([
  ["enough steps", { phone: 9000 }, 1, 3, 1],
  ["too few on each device", { phone: 5000, watch: 5000 }, 1, 3, 0],
  ["enough on both", { phone: 9000, watch: 9500 }, 1, 3, 1],
  ["today", { phone: 9000 }, 0, 3, 0],
  ["before he joined", { phone: 9000 }, 5, 3, 0],
])("a day counts for the bonus: %s", (_, steps, daysAgo, joinedDaysAgo, reached) => {
  const account = accountOf(browser(), "AK-1");
  const start = Date.now() - daysAgo * DAY;
  for (const [source, count] of Object.entries(steps)) takeHours(account, source, [{ start, steps: count }]);
  expect(daysReached(account, Date.now() - joinedDaysAgo * DAY)).toBe(reached);
});
