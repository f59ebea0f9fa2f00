import type { Browser } from "./browsers";
import { accountOf, daysReached, storeSteps } from "./trackerAccounts";

const DAY = 24 * 60 * 60 * 1000;
const browser = (): Browser => ({ id: "", faults: [], requests: [], data: new Map() });

test.each<[string, steps: Record<string, number>, daysAgo: number, joinedDaysAgo: number, reached: number]>([
  ["a day with enough steps counts", { phone: 9000 }, 1, 3, 1],
  ["steps of two devices aren't added up", { phone: 5000, watch: 5000 }, 1, 3, 0],
  ["a day counts once, even with enough steps on both devices", { phone: 9000, watch: 9500 }, 1, 3, 1],
  ["today doesn't count yet", { phone: 9000 }, 0, 3, 0],
  ["a day before the customer joined doesn't count", { phone: 9000 }, 5, 3, 0],
])("the step bonus: %s", (_, steps, daysAgo, joinedDaysAgo, reached) => {
  const account = accountOf(browser(), "AK-1");
  const start = Date.now() - daysAgo * DAY;
  for (const [source, count] of Object.entries(steps)) storeSteps(account, source, [{ start, steps: count }]);
  expect(daysReached(account, Date.now() - joinedDaysAgo * DAY)).toBe(reached);
});
