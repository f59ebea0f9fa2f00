// Decides how long a closed speech bubble stays closed. That depends on its close mode.
import dayjs from "dayjs";
import type { ClosedSpeechBubbleEntry } from "@/framework/system/types";
import { isRecent } from "@/platform/isRecent";

const THREE_DAYS = 3 * 24 * 60 * 60 * 1000;

/**
 * Returns true if the app must store that the bubble was closed. In other close modes, only this screen hides the
 * bubble, and may show it again later.
 */
export const isRemembered = (closeMode: number | string): boolean => ["1", "2", "3"].includes(closeMode as string);

function isExpired({ closeMode, closeTime }: ClosedSpeechBubbleEntry, isNewLoginSession: boolean): boolean {
  switch (Number(closeMode)) {
    case 2:
      return isNewLoginSession;
    case 3:
      return closeTime !== undefined && !isRecent(closeTime, THREE_DAYS);
    case 4:
      return true;
    default:
      return false;
  }
}

/** Removes the app's expired entries. Other channels have entries in the same list, and remove them themselves. */
export const withoutExpired = (
  entries: readonly ClosedSpeechBubbleEntry[],
  isNewLoginSession: boolean,
): ClosedSpeechBubbleEntry[] =>
  entries.filter((entry) => {
    // All channels write to this list, so it may contain null.
    if (!entry) return false;
    const isOurs = entry.platform === "APP" || entry.platform === "ALL";
    return !isOurs || !isExpired(entry, isNewLoginSession);
  });

const isToday = (time: number | undefined): boolean => time !== undefined && dayjs(time).isSame(dayjs(), "day");

/** Returns true if the customer has closed a bubble today. */
export const isClosedForToday = (entries: readonly Pick<ClosedSpeechBubbleEntry, "closeTime">[]): boolean =>
  entries.some((entry) => isToday(entry?.closeTime));
