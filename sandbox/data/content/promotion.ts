// What events and offers have in common: their cards, and the pages that the cards lead to.
import { shownDayFromNow } from "../../days";
import type { Texts } from "../configuration";
import type { SitePage } from "../sitePage";
import type { StoryName } from "../stories";
import {
  ANYBODY,
  appLink,
  type Guard,
  guardFields,
  type Language,
  PROFILES,
  picture,
  sitePage,
  whatsOnPage,
} from "./document";

export interface Promotion extends Guard {
  uid: string;
  story: StoryName;
  /** Seconds. */
  duration?: number;
  title: Texts;
  text: Texts;
  /** Says what a tap brings. */
  focus: Texts;
  notice?: { text: Texts; icon: string };
  /** In so many days, or in words. */
  date?: number | Texts;
  time?: string;
  /** The language in which it's held. */
  spoken?: Texts;
  /** What its own page has beside this. */
  page?: Partial<SitePage>;
  /** Where in the app it leads, in place of its own page. */
  target?: string;
  /** Another page of the content site. */
  sitePage?: string;
  /** What it sells. The app finds the way to the page. */
  banner?: (lang: Language) => Record<string, string>;
  promoCode?: string;
  isForAnybody?: boolean;
  /** Whom it's for. Without it, everybody with a policy in force. */
  profiles?: readonly string[];
}

function linkOf({ uid, title, target, banner, ...promotion }: Promotion, lang: Language) {
  if (banner) return appLink(`vimo-banner-routing?${new URLSearchParams({ ...banner(lang), label: title[lang] })}`);
  return target ? appLink(target) : sitePage(promotion.sitePage ?? whatsOnPage(uid));
}

const shownDate = (date: Promotion["date"]) => (typeof date === "number" ? shownDayFromNow(date) : date);

function cardData(promotion: Promotion, lang: Language, origin: string) {
  const { title, story, notice, date, time } = promotion;
  return {
    title: title[lang],
    content: promotion.text[lang],
    duration: promotion.duration,
    key_focus: promotion.focus[lang],
    campaign_notice: notice && [{ text: notice.text[lang], icon: notice.icon }],
    campaign_language: promotion.spoken?.[lang],
    display_date: shownDate(date)?.[lang],
    display_time: time,
    thumbnail: [{ image: picture(story, "wide", origin) }],
    "link-APP": linkOf(promotion, lang),
    code: promotion.promoCode,
    ...guardFields(promotion),
  };
}

/** The cards of one tab. */
export const promotionDocuments = (list: readonly Promotion[], tab: string, lang: Language, origin: string) =>
  list.map((promotion, index) => ({
    type: "offer_banner",
    uid: promotion.uid,
    tags: [...(promotion.profiles ?? (promotion.isForAnybody ? ANYBODY : PROFILES)), "APP", "POSTLOGIN_ONLY", tab],
    data: { ...cardData(promotion, lang, origin), my_privileges_tabs: tab, priority: index + 1 },
  }));

const when = { en: "When", zh: "日期及時間" };
const language = { en: "Language", zh: "語言" };

export function promotionPage({ story, title, text, date, time, spoken, page }: Promotion): SitePage {
  const shown = shownDate(date);
  const day = shown && { en: `${shown.en}, ${time}`, zh: `${shown.zh} ${time}` };
  return {
    story,
    title,
    text,
    ...page,
    facts: [
      ...(day ? [[when, day] as const] : []),
      ...(spoken ? [[language, spoken] as const] : []),
      ...(page?.facts ?? []),
    ],
  };
}
