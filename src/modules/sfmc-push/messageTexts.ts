// Texts for a message in the inbox: its time, its preview and its category.
import dayjs from "dayjs";
import { type TextKey, t } from "@/framework/texts";
import { tabs } from "./inboxTabs";

const MAX_PREVIEW_LENGTH = 80;

/** Counts calendar days. Negative if the message has a future date. */
const daysSince = (msgDate: string): number => dayjs().startOf("day").diff(dayjs(msgDate).startOf("day"), "day");

const RELATIVE_DAY_KEYS: readonly TextKey[] = ["UI_TIMESTAMP_TODAY", "UI_TIMESTAMP_YESTERDAY"];

export function formatTimeString(msgDate: string): string {
  const nearDay = RELATIVE_DAY_KEYS[daysSince(msgDate)];
  const time = dayjs(msgDate);
  return `${nearDay ? t(nearDay) : time.format("YYYY/MM/DD")} ‧ ${time.format("hh:mm A")}`;
}

/** Returns the first line, shortened to fit on a card. */
export function previewOf(message: string): string {
  const [line = ""] = message.split(/\r?\n/);
  return line.length > MAX_PREVIEW_LENGTH ? `${line.slice(0, MAX_PREVIEW_LENGTH)}...` : line;
}

/** Returns "" for a category without a tab. */
export function categoryLabel(category: string): string {
  const tab = tabs.find(({ name }) => name === category);
  return tab ? t(tab.labelI18n) : "";
}
