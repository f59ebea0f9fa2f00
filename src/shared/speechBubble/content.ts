// Which speech bubble a page shows: the content service sends all of them, each with its pages, days, hours and
// weight.
import dayjs from "dayjs";
import type { ClosedSpeechBubbleEntry, SpeechBubbleItem } from "@/framework/system/types";
import { asRecords, asText } from "@/net/readFields";

/** Under this id a closed bubble is remembered. */
export const speechBubbleId = ({ pageID, startDate }: SpeechBubbleItem): string => `${pageID}-${startDate}`;

interface BannerGroup {
  profile?: string;
  items?: SpeechBubbleItem[];
}
interface ContentReply {
  retrieveSpeechBubbleResponse?: { speechBubbleBanners?: { speechBubbleBanner?: unknown } };
}

/** What is drawn has to be text: a bubble stands on every page. */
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

/** A window such as "0900-1800" holds both its ends. One that ends before it starts runs past midnight. */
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

/** None until it's known which bubbles the customer has closed. */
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
      // Editors write the patterns. A broken one costs its own bubble only.
      return false;
    }
  });
}

const weightOf = ({ showProbability }: SpeechBubbleItem): number =>
  Math.max(0, Math.floor((Number.parseFloat(String(showProbability)) || 1) * 10));

/** One of the bubbles by weight. Within a minute it's always the same, so all tab bars show the same bubble. */
export function randomWithProbability(bubbles: readonly SpeechBubbleItem[]): SpeechBubbleItem | undefined {
  const noise = Math.sin(new Date().getMinutes()) * 10_000;
  const total = bubbles.reduce((sum, bubble) => sum + weightOf(bubble), 0);
  let place = Math.floor((noise - Math.floor(noise)) * total);
  return bubbles.find((bubble) => {
    place -= weightOf(bubble);
    return place < 0;
  });
}
