// What the customer is reminded of: messages of the inbox that he hasn't closed here.
import { orderBy } from "es-toolkit/array/orderBy";
import type { Inbox, InboxMessage } from "@/src/modules/sfmc-push/types";

export interface ReminderItem {
  id: string;
  message: string;
  type: string;
  link: string;
}

const SHOWN = 2;
const types = ["inboxreminder", "reminder"];

const isReminder = ({ isExpired, isDeleted, isReminderExpired, messageType }: InboxMessage): boolean =>
  // A message that isn't due by any day reminds of nothing: it has null there.
  [isExpired, isDeleted, isReminderExpired].every((flag) => flag === false) &&
  types.includes(messageType.toLowerCase());

/** The newest ones. While the inbox is being fetched there are none. */
export function remindersOf(inbox: Inbox | undefined, dismissed: readonly string[]): ReminderItem[] {
  if (!inbox || inbox.isFetching) return [];
  const open = inbox.messages.filter((message) => isReminder(message) && !dismissed.includes(message.id));
  return orderBy(open, [({ msgDate }) => Date.parse(msgDate)], ["desc"])
    .slice(0, SHOWN)
    .map(({ id, messageShortDes, reminderCategory, reminderLink }) => ({
      id,
      message: messageShortDes,
      type: reminderCategory,
      link: reminderLink,
    }));
}
