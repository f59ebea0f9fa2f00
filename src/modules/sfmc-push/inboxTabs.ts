// How the inbox sorts its messages, and what it says of each.
import dayjs from "dayjs";
import { partition } from "es-toolkit/array/partition";
import { type TextKey, t } from "@/framework/texts";
import type { InboxMessage } from "@/src/shared/notifications/types";

export const MESSAGE_TYPES = {
  CLAIMS: "Claims",
  POLICY_OR_ACCOUNT_SERVICES: "Policy / Account Services",
  NEWS: "News",
} as const;

export const TAB_NAMES = { ALL: "All", ...MESSAGE_TYPES } as const;

/** A tab shows the messages of the category that it's named after. */
export const tabs = [
  { name: TAB_NAMES.ALL, labelI18n: "UI_TABS_ALL" },
  { name: TAB_NAMES.CLAIMS, labelI18n: "UI_TABS_CLAIMS" },
  { name: TAB_NAMES.POLICY_OR_ACCOUNT_SERVICES, labelI18n: "UI_TABS_POLICY_OR_ACCOUNT_SERVICES" },
  { name: TAB_NAMES.NEWS, labelI18n: "UI_TABS_NEWS" },
] as const;

const DAYS_OF_WEEK = 7;
const LONGEST_PREVIEW = 80;

/** By the phone's calendar, below 0 for a day that is yet to come. */
const daysSince = (msgDate: string): number => dayjs().startOf("day").diff(dayjs(msgDate).startOf("day"), "day");

export interface MessageGroup {
  /** The key of its heading. */
  label: TextKey;
  data: readonly InboxMessage[];
}

/** A tab's messages, those of this week first. A group without any is left out. */
export function groupsOf(tab: string, messages: readonly InboxMessage[]): MessageGroup[] {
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

const NEAR_DAYS: readonly TextKey[] = ["UI_TIMESTAMP_TODAY", "UI_TIMESTAMP_YESTERDAY"];

export function formatTimeString(msgDate: string): string {
  const nearDay = NEAR_DAYS[daysSince(msgDate)];
  const time = dayjs(msgDate);
  return `${nearDay ? t(nearDay) : time.format("YYYY/MM/DD")} ‧ ${time.format("hh:mm A")}`;
}

/** The first line, as far as a card has room for it. */
export function previewOf(message: string): string {
  const [line = ""] = message.split(/\r?\n/);
  return line.length > LONGEST_PREVIEW ? `${line.slice(0, LONGEST_PREVIEW)}...` : line;
}

/** Nothing for a category without a tab. */
export function categoryLabel(category: string): string {
  const tab = tabs.find(({ name }) => name === category);
  return tab ? t(tab.labelI18n) : "";
}
