import { groupMessages } from "./inboxTabs";
import { categoryLabel, formatTimeString, previewOf } from "./messageTexts";
import "./texts";
import type { InboxMessage } from "@/src/shared/notifications/types";

beforeEach(() => jest.useFakeTimers({ now: new Date("2026-03-10T00:30:00") }));
afterEach(() => jest.useRealTimers());

const sent = (local: string, category = "News") =>
  ({ id: local, msgDate: new Date(local).toISOString(), category }) as InboxMessage;

test.each([
  ["2026-03-11T00:10:00", "This Week", "2026/03/11 ‧ 12:10 AM"],
  ["2026-03-10T00:00:00", "This Week", "Today ‧ 12:00 AM"],
  ["2026-03-09T23:59:00", "This Week", "Yesterday ‧ 11:59 PM"],
  ["2026-03-08T21:05:00", "This Week", "2026/03/08 ‧ 09:05 PM"],
  ["2026-03-04T00:00:00", "This Week", "2026/03/04 ‧ 12:00 AM"],
  ["2026-03-03T23:59:00", "Earlier", "2026/03/03 ‧ 11:59 PM"],
])("at 00:30 on 10 March, a message of %s is in the group %j, with the time %j", (local, group, time) => {
  const [only] = groupMessages("All", [sent(local)]);
  const labels = { "This Week": "UI_NOTIFICATION_GROUP_THIS_WEEK", Earlier: "UI_NOTIFICATION_GROUP_EARLIER" };
  expect(only?.label).toBe(labels[group as keyof typeof labels]);
  expect(formatTimeString(sent(local).msgDate)).toBe(time);
});

test("each tab shows its own category, and the first one shows all", () => {
  const messages = [sent("2026-03-09", "News"), sent("2026-03-08", ""), sent("2026-03-07", "Claims")];
  const count = (tab: string) => groupMessages(tab, messages).flatMap(({ data }) => data).length;
  expect(["All", "News", "Claims", "Policy / Account Services"].map(count)).toEqual([3, 1, 1, 0]);
  expect(["News", "", "constructor"].map(categoryLabel)).toEqual(["News", "", ""]);
});

test.each([
  ["a".repeat(80), "a".repeat(80)],
  ["a".repeat(81), `${"a".repeat(80)}...`],
  ["First\r\nsecond", "First"],
  ["", ""],
])("the preview of %j is %j", (text, preview) => expect(previewOf(text)).toBe(preview));
