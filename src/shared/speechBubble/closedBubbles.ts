// How long a closed speech bubble stays closed is up to its close mode.
import dayjs from "dayjs";
import type { ClosedSpeechBubbleEntry } from "@/framework/system/types";
import { isRecent } from "@/platform/isRecent";

const THREE_DAYS = 3 * 24 * 60 * 60 * 1000;

/** Other modes close a bubble only where it was closed, until it shows anew. */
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

/** Other channels keep entries in the same list, and look after them themselves. */
export const withoutExpired = (
  entries: readonly ClosedSpeechBubbleEntry[],
  isNewLoginSession: boolean,
): ClosedSpeechBubbleEntry[] =>
  entries.filter((entry) => {
    // The list comes from a store that every channel writes to.
    if (!entry) return false;
    const isOurs = entry.platform === "APP" || entry.platform === "ALL";
    return !isOurs || !isExpired(entry, isNewLoginSession);
  });

const isToday = (time: number | undefined): boolean => time !== undefined && dayjs(time).isSame(dayjs(), "day");

/** Whether the customer has had enough of them for today. */
export const isClosedForToday = (entries: readonly Pick<ClosedSpeechBubbleEntry, "closeTime">[]): boolean =>
  entries.some((entry) => isToday(entry?.closeTime));
