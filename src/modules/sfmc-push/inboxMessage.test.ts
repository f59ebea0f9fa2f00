import type { RawMessage } from "@/platform/vendors/pushInbox";
import { getCustomersMessages, readMessages } from "./inboxMessage";

const NOW = "2026-03-02T15:00:00";
const utc = (local: string) => new Date(local).toISOString();

beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }));
afterEach(() => jest.useRealTimers());

function read(raw: Partial<RawMessage>, keys: Record<string, string> = {}) {
  const fields = Object.entries(keys).map(([key, value]) => ({ key, value }));
  return readMessages([{ id: "1", sendDateUtc: utc(NOW), keys: fields, ...raw }])[0];
}

test.each([
  ["a title but no subject", { subject: "", title: " Hi \n" }, { subject: "Hi" }],
  ["only spaces as its subject", { subject: "  ", title: "Hi" }, { subject: "" }],
  ["a number as its subject", { subject: 5 as never, title: "Hi" }, { subject: "Hi" }],
  ["none of the insurer's own fields", { keys: undefined }, { jovId: "", message: "", isReminderExpired: null }],
  ["numbers as flags", { read: 1, deleted: 0 }, { isRead: true, isDeleted: false }],
  ["booleans as flags", { read: false, deleted: true }, { isRead: false, isDeleted: true }],
  ["an age of two years", { sendDateUtc: utc("2024-03-02T15:00:00") }, { isExpired: true }],
  ["an age of two years less a day", { sendDateUtc: utc("2024-03-03T15:00:00") }, { isExpired: false }],
])("a message with %s", (_what, raw, expected) => {
  expect(read(raw)).toMatchObject(expected);
});

test.each([
  ["2026-03-01", true],
  ["2026-03-02", false],
  ["2026-03-03", false],
  ["soon", null],
  ["", null],
])("a reminder with the last day %j has expired: %s", (messageExpDate, expected) => {
  expect(read({}, { messageExpDate })).toMatchObject({ messageExpDate, isReminderExpired: expected });
});

test("the inbox has only the customer's messages, newest first, and leaves out broken ones", () => {
  const keys = (value: string) => [{ key: "JOVId", value }];
  const sent = (id: string, day: string, to = "J1") => ({ id, sendDateUtc: utc(`${day}T09:00:00`), keys: keys(to) });
  const messages = readMessages([
    sent("older", "2026-02-01"),
    { id: "undated", keys: keys("J1") },
    { ...sent("without a list", "2026-03-01"), keys: {} },
    null,
    sent("newer", "2026-03-01"),
    sent("old", "2020-01-01"),
    sent("another's", "2026-03-01", "J12"),
  ] as RawMessage[]);
  expect(getCustomersMessages("J1", messages).map(({ id }) => id)).toEqual(["newer", "older"]);
});
