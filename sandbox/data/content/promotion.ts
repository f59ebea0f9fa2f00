// Builds the cards of events and offers, and the pages that the cards open.
import { shownDayFromNow } from "../../days";
import type { Texts } from "../configuration";
import type { IllustrationName } from "../illustrations";
import type { SitePage } from "../sitePage";
import {
  ANYBODY,
  appLink,
  type Guard,
  guardFields,
  type Language,
  PROFILES,
  picture,
  sitePageLink,
  whatsOnPath,
} from "./document";

export interface Promotion extends Guard {
  uid: string;
  illustration: IllustrationName;
  /** In seconds. */
  duration?: number;
  title: Texts;
  text: Texts;
  /** A few words on what the customer gets or can do, such as "50% off" or "Enrol". */
  focus: Texts;
  notice?: { text: Texts; icon: string };
  /** The number of days from today, or a text. */
  date?: number | Texts;
  time?: string;
  /** The language in which the event is held. */
  spoken?: Texts;
  /** Further content of its own page, after the fields above. */
  page?: Partial<SitePage>;
  /** The link that the card opens in the app, instead of its own page. */
  target?: string;
  /** The path of another page of the content site that the card opens. */
  sitePage?: string;
  /** Returns the parameters for `vimo-banner-routing`, which chooses the page to open. */
  banner?: (lang: Language) => Record<string, string>;
  promoCode?: string;
  isForAnybody?: boolean;
  /** Tags of the customers who see it. The default is `PROFILES`, or `ANYBODY` with `isForAnybody`. */
  profiles?: readonly string[];
}

function linkOf({ uid, title, target, banner, ...promotion }: Promotion, lang: Language) {
  if (banner) return appLink(`vimo-banner-routing?${new URLSearchParams({ ...banner(lang), label: title[lang] })}`);
  return target ? appLink(target) : sitePageLink(promotion.sitePage ?? whatsOnPath(uid));
}

const shownDate = (date: Promotion["date"]) => (typeof date === "number" ? shownDayFromNow(date) : date);

function cardData(promotion: Promotion, lang: Language, origin: string) {
  const { title, illustration, notice, date, time } = promotion;
  return {
    title: title[lang],
    content: promotion.text[lang],
    duration: promotion.duration,
    key_focus: promotion.focus[lang],
    campaign_notice: notice && [{ text: notice.text[lang], icon: notice.icon }],
    campaign_language: promotion.spoken?.[lang],
    display_date: shownDate(date)?.[lang],
    display_time: time,
    thumbnail: [{ image: picture(illustration, "wide", origin) }],
    "link-APP": linkOf(promotion, lang),
    code: promotion.promoCode,
    ...guardFields(promotion),
  };
}

/** Returns the cards of one tab. */
export const promotionDocuments = (list: readonly Promotion[], tab: string, lang: Language, origin: string) =>
  list.map((promotion, index) => ({
    type: "offer_banner",
    uid: promotion.uid,
    tags: [...(promotion.profiles ?? (promotion.isForAnybody ? ANYBODY : PROFILES)), "APP", "POSTLOGIN_ONLY", tab],
    data: { ...cardData(promotion, lang, origin), my_privileges_tabs: tab, priority: index + 1 },
  }));

const when = { en: "When", zh: "日期及時間" };
const language = { en: "Language", zh: "語言" };

export function promotionPage({ illustration, title, text, date, time, spoken, page }: Promotion): SitePage {
  const shown = shownDate(date);
  const day = shown && { en: `${shown.en}, ${time}`, zh: `${shown.zh} ${time}` };
  return {
    illustration,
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
