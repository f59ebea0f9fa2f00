import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { dayFromNow, inDays, lastYear, shownDay, shownDayFromNow, toHongKongTime } from "./days";

afterEach(() => jest.useRealTimers());

// At the time in this test, it's still 31 December in UTC.
test("days begin at midnight in Hong Kong", () => {
  jest.useFakeTimers({ now: new Date("2027-12-31T16:10:09Z") });
  expect([toHongKongTime(inDays(0)), dayFromNow(0), dayFromNow(-1)]).toEqual([
    "2028-01-01 00:10:09",
    "2028-01-01",
    "2027-12-31",
  ]);
  expect(lastYear()).toBe(2027);
  expect(shownDayFromNow(59)).toEqual({ en: "29 February", zh: "2月29日" });
  expect([shownDay(inDays(0), "en"), shownDay("1971-12-17", "zh")]).toEqual(["1 January 2028", "1971年12月17日"]);
});

const MONTHS = "January|February|March|April|May|June|July|August|September|October|November|December";
const DATES = new RegExp(`\\b(\\d{1,2}|in|until|since|end of) (${MONTHS})\\b|[\\d一二三四五六七八九十]月`, "u");

test("no sample text contains a fixed date, which would soon be in the past", () => {
  const files = ["data", "pages"].flatMap((folder) =>
    readdirSync(join(__dirname, folder), { recursive: true }).map((file) => join(__dirname, folder, String(file))),
  );
  const lines = files
    .filter((file) => /(?<!\.test)\.(ts|html)$/.test(file))
    .flatMap((file) => readFileSync(file, "utf8").split("\n"));
  expect(lines.length).toBeGreaterThan(1000);
  expect(lines.filter((line) => DATES.test(line))).toEqual([]);
});
