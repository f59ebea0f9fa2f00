// The customer's to-do list: reminders in the inbox that they haven't closed on this phone.
import dayjs from "dayjs";
import { orderBy } from "es-toolkit/array/orderBy";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import type { InboxMessage } from "@/src/shared/notifications/types";

export interface Reminder {
  id: string;
  message: string;
  type: string;
  link: string;
  /** "YYYY-MM-DD" */
  lastDay: string;
}

const FIELDS = ["id", "message", "type", "link", "lastDay"] satisfies (keyof Reminder)[];

export const isReminder = (value: unknown): value is Reminder =>
  isPlainObject(value) && FIELDS.every((field) => typeof value[field] === "string");

const MAX_SHOWN = 2;
const types = ["inboxreminder", "reminder"];

const isActiveReminder = ({ isExpired, isDeleted, isReminderExpired, messageType }: InboxMessage): boolean =>
  // Messages without an end date aren't reminders. Their `isReminderExpired` is null.
  [isExpired, isDeleted, isReminderExpired].every((flag) => flag === false) &&
  types.includes(messageType.toLowerCase());

/** Returns the inbox's reminders, newest first. Leaves out expired and deleted ones. */
export const toReminders = (messages: readonly InboxMessage[]): Reminder[] =>
  orderBy(messages.filter(isActiveReminder), [({ msgDate }) => Date.parse(msgDate)], ["desc"]).map((message) => ({
    id: message.id,
    message: message.messageShortDes,
    type: message.reminderCategory,
    link: message.reminderLink,
    lastDay: message.messageExpDate,
  }));

/** Returns the reminders to show. The list may be some days old, so the dates are checked again. */
export const getDueReminders = (reminders: readonly Reminder[], dismissed: readonly string[]): Reminder[] =>
  reminders
    .filter(({ id, lastDay }) => !dismissed.includes(id) && !dayjs().isAfter(lastDay, "day"))
    .slice(0, MAX_SHOWN);
