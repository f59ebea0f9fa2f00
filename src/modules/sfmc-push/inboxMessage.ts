// Converts the push service's messages for the inbox.
import dayjs from "dayjs";
import { orderBy } from "es-toolkit/array/orderBy";
import { attempt } from "es-toolkit/util/attempt";
import type { RawMessage } from "@/platform/vendors/pushInbox";
import type { InboxMessage } from "@/src/shared/notifications/types";

const EXPIRY_YEARS = 2;

/** If the phone's clock is before this day, it's a tester's phone, on which messages expire within days. */
const TRIAL_END = "2021-08-01";
const TRIAL_EXPIRY_DAYS = 3;

/** Returns the time limit: messages that were sent earlier have expired. */
function findExpiry(): dayjs.Dayjs {
  const now = dayjs();
  return now.isBefore(TRIAL_END) ? now.subtract(TRIAL_EXPIRY_DAYS, "day") : now.subtract(EXPIRY_YEARS, "year");
}

function isReminderExpired(lastDay: string): boolean | null {
  if (!lastDay) return null;
  const day = dayjs(lastDay);
  return day.isValid() ? dayjs().isAfter(day, "day") : null;
}

const text = (value: unknown): string => (typeof value === "string" ? value : "");

/** Returns undefined for a message without a valid date, since the list is sorted by date. */
function readMessage(raw: RawMessage, expiry: dayjs.Dayjs): InboxMessage | undefined {
  const sent = dayjs(raw.sendDateUtc ?? "");
  if (!sent.isValid()) return undefined;
  const field = (name: string) => text(raw.keys?.find(({ key }) => key === name)?.value);
  const messageExpDate = field("messageExpDate");
  return {
    id: raw.id,
    category: field("Category"),
    subject: (text(raw.subject) || text(raw.title)).trim(),
    message: field("Message").trim(),
    pushLink: field("PushLink"),
    msgDate: sent.toISOString(),
    jovId: field("JOVId"),
    // The service sends 1 on some phones, and true on others.
    isDeleted: Number(raw.deleted) === 1,
    isRead: Number(raw.read) === 1,
    isExpired: sent.valueOf() <= expiry.valueOf(),
    isReminderExpired: isReminderExpired(messageExpDate),
    messageType: field("messageType"),
    messageExpDate,
    messageShortDes: field("messageShortDes"),
    reminderLink: field("reminderLink"),
    reminderCategory: field("reminderCategory"),
  };
}

/** Converts the service's messages. Leaves out invalid ones. */
export function readMessages(messages: readonly RawMessage[]): InboxMessage[] {
  const expiry = findExpiry();
  return messages.flatMap((message) => attempt(() => readMessage(message, expiry))[1] ?? []);
}

/**
 * Returns the customer's messages that haven't expired, newest first. The phone may still have messages of an earlier
 * customer.
 */
export const getCustomersMessages = (jovId: string, messages: readonly InboxMessage[]): InboxMessage[] =>
  orderBy(
    messages.filter((message) => message.jovId === jovId && !message.isExpired),
    ["msgDate"],
    ["desc"],
  );
