// Selects the speech bubble for a page. The content service sends all bubbles, each with its pages, days, hours and
// weight.
import dayjs from "dayjs";
import type { ClosedSpeechBubbleEntry, SpeechBubbleItem } from "@/framework/system/types";
import { asRecords, asText } from "@/net/readFields";

/** The id under which a closed bubble is stored. */
export const speechBubbleId = ({ pageID, startDate }: SpeechBubbleItem): string => `${pageID}-${startDate}`;

interface BannerGroup {
  profile?: string;
  items?: SpeechBubbleItem[];
}
interface ContentReply {
  retrieveSpeechBubbleResponse?: { speechBubbleBanners?: { speechBubbleBanner?: unknown } };
}

/** Makes sure that all rendered fields are texts, since the bubble is on nearly all pages. */
const readBubbles = asRecords<SpeechBubbleItem>({
  headerTitle: asText,
  content: asText,
  buttonText: asText,
  landingUrl: asText,
  buttonText2: asText,
  landingUrl2: asText,
  closeText: asText,
});
const readGroups = asRecords<BannerGroup>({ items: readBubbles });

export function parseSpeechBubbleApiResponse(reply: unknown): SpeechBubbleItem[] {
  const banners = (reply as ContentReply | null)?.retrieveSpeechBubbleResponse?.speechBubbleBanners;
  const groups = readGroups(banners?.speechBubbleBanner);
  if (!groups) throw new Error("unexpected speech bubble response");
  return groups.flatMap(({ profile, items = [] }) => items.map((item) => ({ ...item, lobProfile: profile })));
}

/**
 * Returns true if `now` is within a window such as "0900-1800", or at one of its ends. "2200-0600" lasts past midnight,
 * and equal ends mean the whole day.
 */
function isInWindow(window: string, now: string): boolean {
  const [start = "", end = start] = window.split("-");
  if (start === end) return true;
  return start < end ? start <= now && now <= end : start <= now || now <= end;
}

function isDue({ bubbleSwitch, pageID, occasionDay, occassionTime }: SpeechBubbleItem, pageId: string): boolean {
  if (!bubbleSwitch || !pageID || !new RegExp(pageID, "i").test(pageId)) return false;
  const now = dayjs();
  if (occasionDay && !occasionDay.includes(now.day())) return false;
  return !occassionTime || isInWindow(occassionTime, now.format("HHmm"));
}

/** Returns no bubbles until the list of closed ones has loaded. */
export function getSpeechBubbleContent(
  bubbles: readonly SpeechBubbleItem[],
  pageId: string,
  isClosedListFetched: boolean,
  closed: readonly ClosedSpeechBubbleEntry[],
): SpeechBubbleItem[] {
  if (!isClosedListFetched) return [];
  const closedIds = new Set(closed.map(({ sbId }) => sbId));
  return bubbles.filter((bubble) => {
    try {
      return isDue(bubble, pageId) && !closedIds.has(speechBubbleId(bubble));
    } catch {
      // Editors write the patterns. A broken one must not hide other bubbles.
      return false;
    }
  });
}

const weightOf = ({ showProbability }: SpeechBubbleItem): number =>
  Math.max(0, Math.floor((Number.parseFloat(String(showProbability)) || 1) * 10));

/**
 * Picks one of the bubbles by weight. The result is the same for a whole minute, so that all tab bars show the same
 * bubble.
 */
export function randomWithProbability(bubbles: readonly SpeechBubbleItem[]): SpeechBubbleItem | undefined {
  const noise = Math.sin(new Date().getMinutes()) * 10_000;
  const total = bubbles.reduce((sum, bubble) => sum + weightOf(bubble), 0);
  let place = Math.floor((noise - Math.floor(noise)) * total);
  return bubbles.find((bubble) => {
    place -= weightOf(bubble);
    return place < 0;
  });
}
