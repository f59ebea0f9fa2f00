// Sorts messages into the inbox's tabs and groups.
import dayjs from "dayjs";
import { partition } from "es-toolkit/array/partition";
import type { TextKey } from "@/framework/texts";
import type { InboxMessage } from "@/src/shared/notifications/types";

export const MESSAGE_TYPES = {
  CLAIMS: "Claims",
  POLICY_OR_ACCOUNT_SERVICES: "Policy / Account Services",
  NEWS: "News",
} as const;

export const TAB_NAMES = { ALL: "All", ...MESSAGE_TYPES } as const;

/** Apart from "All", a tab shows the messages of the category with its name. */
export const tabs = [
  { name: TAB_NAMES.ALL, labelI18n: "UI_TABS_ALL" },
  { name: TAB_NAMES.CLAIMS, labelI18n: "UI_TABS_CLAIMS" },
  { name: TAB_NAMES.POLICY_OR_ACCOUNT_SERVICES, labelI18n: "UI_TABS_POLICY_OR_ACCOUNT_SERVICES" },
  { name: TAB_NAMES.NEWS, labelI18n: "UI_TABS_NEWS" },
] as const;

const DAYS_OF_WEEK = 7;

export interface MessageGroup {
  /** The key of its heading. */
  label: TextKey;
  data: readonly InboxMessage[];
}

/** Returns a tab's messages in groups, this week's first. Leaves out empty groups. */
export function groupMessages(tab: string, messages: readonly InboxMessage[]): MessageGroup[] {
  const weekStart = dayjs()
    .startOf("day")
    .subtract(DAYS_OF_WEEK - 1, "day")
    .toISOString();
  const [thisWeek, earlier] = partition(
    tab === TAB_NAMES.ALL ? messages : messages.filter(({ category }) => category === tab),
    ({ msgDate }) => msgDate >= weekStart,
  );
  const groups: MessageGroup[] = [
    { label: "UI_NOTIFICATION_GROUP_THIS_WEEK", data: thisWeek },
    { label: "UI_NOTIFICATION_GROUP_EARLIER", data: earlier },
  ];
  return groups.filter(({ data }) => data.length > 0);
}
