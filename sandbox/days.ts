// Dates in the time zone of Hong Kong and Macau, wherever the sandbox runs. Its data count days from today, so that
// they never get out of date.
import type { Texts } from "./data/configuration";

const HOUR_MS = 60 * 60 * 1000;
export const DAY_MS = 24 * HOUR_MS;

const timeZone = "Asia/Hong_Kong";
const locales = { en: "en-GB", zh: "zh-HK" } satisfies Texts;

/** Returns the time `days` days from now. */
export const inDays = (days: number): Date => new Date(Date.now() + days * DAY_MS);

/** Returns a time in Hong Kong, such as "2027-01-31 18:05:09". */
export const toHongKongTime = (time: Date | number): string =>
  new Date(Number(time) + 8 * HOUR_MS).toISOString().slice(0, 19).replace("T", " ");

/** Returns a day in Hong Kong, such as "2027-01-31". */
export const dayOf = (time: Date | number): string => toHongKongTime(time).slice(0, 10);
export const dayFromNow = (days: number): string => dayOf(inDays(days));

export const lastYear = (): number => Number(dayFromNow(0).slice(0, 4)) - 1;

/** Returns a date for texts, such as "31 January 2027". */
export const shownDay = (day: Date | string | number, language: keyof Texts): string =>
  new Date(day).toLocaleDateString(locales[language], { timeZone, dateStyle: "long" });

/** Returns a date for texts, without its year, such as "31 January". */
export function shownDayFromNow(days: number): Texts {
  const show = (locale: string) => inDays(days).toLocaleDateString(locale, { timeZone, day: "numeric", month: "long" });
  return { en: show(locales.en), zh: show(locales.zh) };
}
