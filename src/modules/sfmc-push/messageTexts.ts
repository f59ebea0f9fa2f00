// What the inbox says of a message: when it came, what it's about, and how it begins.
import dayjs from "dayjs";
import { type TextKey, t } from "@/framework/texts";
import { tabs } from "./inboxTabs";

const MAX_PREVIEW_LENGTH = 80;

/** By the phone's calendar, below 0 for a day that is yet to come. */
const daysSince = (msgDate: string): number => dayjs().startOf("day").diff(dayjs(msgDate).startOf("day"), "day");

const NEAR_DAYS: readonly TextKey[] = ["UI_TIMESTAMP_TODAY", "UI_TIMESTAMP_YESTERDAY"];

export function formatTimeString(msgDate: string): string {
  const nearDay = NEAR_DAYS[daysSince(msgDate)];
  const time = dayjs(msgDate);
  return `${nearDay ? t(nearDay) : time.format("YYYY/MM/DD")} ‧ ${time.format("hh:mm A")}`;
}

/** The first line, as far as a card has room for it. */
export function previewOf(message: string): string {
  const [line = ""] = message.split(/\r?\n/);
  return line.length > MAX_PREVIEW_LENGTH ? `${line.slice(0, MAX_PREVIEW_LENGTH)}...` : line;
}

/** Nothing for a category without a tab. */
export function categoryLabel(category: string): string {
  const tab = tabs.find(({ name }) => name === category);
  return tab ? t(tab.labelI18n) : "";
}
