// Events and offers for customers who have signed in, on the home screen and on the tab of privileges.
import type { Texts } from "../configuration";
import { REFERRAL_OFFER } from "../settings/campaigns";
import type { StoryName } from "../stories";
import {
  appLink,
  type Documents,
  type Guard,
  guardFields,
  type Language,
  ownPage,
  PROFILES,
  picture,
  sitePage,
} from "./document";

/**
 * Where the offer leads is decided by linkOf, which looks at page, then banner, then target, and
 * falls back to a page of its own. Set just one of the three, as a lower one is ignored without
 * notice.
 */
interface Offer extends Guard {
  uid: string;
  /**
   * Names the picture. Without it, the document has no thumbnail at all, as for cooking-class.
   */
  story?: StoryName;
  /** Seconds. */
  duration?: number;
  title: Texts;
  text: Texts;
  /** Says what a tap brings. */
  focus: Texts;
  /**
   * A single notice here, but offerData wraps it in a list, which is the form that the document
   * has.
   */
  notice?: { text: Texts; icon: string };
  /**
   * Plain wording for display, so nothing here sorts by it or drops an event once it has passed.
   * Both languages have to be changed together.
   */
  date?: Texts;
  /**
   * Shown as it stands in both languages, unlike the date.
   */
  time?: string;
  /** The language in which it's held. */
  spoken?: Texts;
  /** Where in the app it leads. Without it, to a page of its own. */
  target?: string;
  /** The page of the content site that tells more. */
  page?: string;
  /** What it sells. The app finds the way to the page. */
  banner?: (lang: Language) => Record<string, string>;
  /**
   * Goes into the document's code field and not into the link. A code that the landing page should
   * receive belongs in what banner returns, as in travel-half-price.
   */
  promoCode?: string;
  /** Whom it's for. Without it, everybody with a policy in force. */
  profiles?: readonly string[];
}

/**
 * These three constants are shared by several events below, so an edit here changes the wording of
 * each of them in both languages.
 */
const CANTONESE = { en: "Cantonese", zh: "廣東話" };
const fewPlaces = { text: { en: "Few places left", zh: "名額有限" }, icon: "functional/clock" };
const enrol = { en: "Enrol", zh: "立即報名" };

/**
 * The position in this list becomes the priority: harbour-run gets 1 and new-headers, the last of
 * eight, gets 8. Inserting an event moves all those after it.
 */
const events: Offer[] = [
  {
    uid: "harbour-run",
    story: "harbourRun",
    mode: "passcode",
    title: { en: "Harbour Run", zh: "海濱同樂跑" },
    text: { en: "Five or ten kilometres along the water, with your family", zh: "與家人沿海濱跑五或十公里" },
    focus: enrol,
    notice: fewPlaces,
    date: { en: "14 March", zh: "3月14日" },
    time: "08:00",
  },
  {
    uid: "tai-chi",
    story: "taiChi",
    duration: 6,
    mode: "login",
    title: { en: "Tai chi at sunrise", zh: "晨曦太極" },
    text: { en: "An hour in the park before work, for beginners too", zh: "上班前到公園練太極一小時，初學者亦歡迎" },
    focus: enrol,
    date: { en: "Every Tuesday", zh: "逢星期二" },
    time: "07:00",
    spoken: CANTONESE,
  },
  {
    uid: "flu-vaccines",
    story: "vaccine",
    mode: "passcode",
    title: { en: "Flu vaccines for members", zh: "會員流感疫苗" },
    text: { en: "At 40 clinics, without an appointment", zh: "四十間診所，無須預約" },
    focus: { en: "Read more", zh: "了解更多" },
    target: "flu-season",
  },
  {
    uid: "cooking-class",
    mode: "login",
    queue: "campaign",
    title: { en: "Cook light, eat well", zh: "輕盈煮意" },
    text: { en: "A dietitian shows six dishes with little salt and much taste", zh: "營養師示範六道少鹽惹味菜式" },
    focus: enrol,
    notice: fewPlaces,
    date: { en: "21 March", zh: "3月21日" },
    time: "14:30",
    spoken: CANTONESE,
  },
  {
    uid: "parents-evening",
    story: "newParents",
    mode: "passcode",
    title: { en: "Evening for new parents", zh: "新手父母之夜" },
    text: { en: "A midwife and a children's doctor answer your questions", zh: "助產士及兒科醫生為您解答疑問" },
    focus: enrol,
    date: { en: "26 March", zh: "3月26日" },
    time: "19:00",
  },
  {
    uid: "beach-clean-up",
    story: "cleanBeach",
    mode: "guest",
    title: { en: "Beach clean-up on Lamma", zh: "南丫島清潔沙灘日" },
    text: {
      en: "We bring gloves, bags and lunch. You bring your friends",
      zh: "我們準備手套、垃圾袋和午餐，您只需帶同朋友",
    },
    focus: enrol,
    date: { en: "12 April", zh: "4月12日" },
    time: "10:00",
  },
  {
    uid: "retirement-talk",
    story: "retirement",
    mode: "passcode",
    title: { en: "Retire when you want to", zh: "退休由您話事" },
    text: { en: "How much you need, and how to get there", zh: "計算所需儲備，逐步實現目標" },
    focus: enrol,
    date: { en: "18 April", zh: "4月18日" },
    time: "11:00",
    spoken: { en: "English", zh: "英語" },
  },
  {
    uid: "new-headers",
    mode: "passcode",
    page: "/headers",
    title: { en: "Help us with this app", zh: "助我們改良應用程式" },
    text: { en: "Try its next headers and tell us which you like", zh: "試用全新頁首，選出您的心水設計" },
    focus: { en: "Take a look", zh: "立即試用" },
  },
];

/** What the page's form sends along. */
const travelCall = [
  { method: "POST", url: "/call-me-back", body: { topic: "travel" }, headers: { "x-campaign": "T15" } },
];

/**
 * The id goes into the query unescaped, so it must hold no characters with a meaning there, such
 * as "&" or "#". The escaping in appLink comes later and covers the finished target as a whole.
 */
const offerPage = (featureId: string) => `vimo-my-privileges/offer-details?featureId=${featureId}`;

/**
 * Has its own priorities from 1, independent of those of the events. Records without page, banner
 * and target, such as home-and-helper, lead to a page of their own. Those without profiles get the
 * tags in PROFILES, while group-top-up and mood-workout narrow them to one.
 */
const offers: Offer[] = [
  {
    uid: "travel-half-price",
    story: "travel",
    mode: "passcode",
    // Called when the link is built. Each key becomes a parameter of the target, so the names here
    // are part of the link's format.
    banner: () => ({ landingUrl: "/aio/api/travel", promoCode: "TWO4HALF" }),
    title: { en: "Travel insurance", zh: "旅遊保險" },
    text: { en: "Your second traveller pays half until the end of April", zh: "四月底前投保，第二位旅客半價" },
    focus: { en: "50% off", zh: "半價優惠" },
    notice: { text: { en: "Only for members", zh: "會員專享" }, icon: "functional/stars" },
  },
  {
    uid: "home-and-helper",
    story: "homeAndHelper",
    mode: "passcode",
    title: { en: "Home & helper", zh: "家居及家傭保險" },
    text: { en: "Insure both together and get two months free", zh: "同時投保兩項計劃，可享兩個月免費保障" },
    focus: { en: "2 months free", zh: "兩個月免費" },
  },
  {
    uid: "health-for-life",
    story: "healthForLife",
    mode: "passcode",
    title: { en: "Health insurance for life", zh: "終身醫療保險" },
    text: { en: "Answer three questions and see your price", zh: "回答三條問題，即知保費" },
    focus: { en: "First month free", zh: "首月免費" },
    // The language is part of the path, giving "/en/vhis-series" or "/zh/vhis-series". That's why
    // banner is a function and not a plain object.
    banner: (lang) => ({ landingUrl: `/${lang}/vhis-series` }),
    promoCode: "HEALTH27",
  },
  {
    uid: "stairs-challenge",
    story: "stairs",
    mode: "passcode",
    page: "/challenge",
    title: { en: "21 days of stairs", zh: "21日行樓梯挑戰" },
    text: { en: "Leave the lift to others and get a voucher of HK$100", zh: "以樓梯代替升降機，贏取100港元禮券" },
    focus: { en: "Take part", zh: "立即參加" },
  },
  {
    uid: "group-top-up",
    mode: "passcode",
    profiles: ["EB-Whitelist"],
    title: { en: "More than your employer pays", zh: "提升僱主醫療保障" },
    text: { en: "Raise the limits of your group medical plan", zh: "提高團體醫療計劃的保障額" },
    focus: { en: "From HK$98 a month", zh: "每月低至98港元" },
    // Parameters beyond landingUrl pass through linkOf unchanged. All values are strings, so the
    // leading zeros of a number like "0001" are kept.
    banner: () => ({
      landingUrl: "/top-up",
      productType: "topUpMedical",
      policyNumber: "EB012345",
      entityCode: "DOD",
      certificateNumber: "0001",
      dependentNumber: "1",
    }),
  },
  {
    uid: "free-second-opinion",
    mode: "passcode",
    title: { en: "A second opinion, free", zh: "免費第二醫療意見" },
    text: { en: "Specialists look at your reports within a week", zh: "專科醫生於一星期內審閱您的報告" },
    focus: { en: "Read more", zh: "了解更多" },
    banner: (lang) => ({ landingUrl: `/${lang}/services/secondopinion` }),
  },
  {
    uid: "covered-abroad",
    mode: "passcode",
    title: { en: "Are you covered abroad?", zh: "海外保障，出發前查閱" },
    text: { en: "Look into your policies before you travel", zh: "出發前，先查閱您的保單" },
    focus: { en: "Open my policies", zh: "查看保單" },
    // Here landingUrl is a whole link with a query of its own. URLSearchParams escapes its "?" and
    // "=", so they don't mix with the parameters around it.
    banner: () => ({ landingUrl: "vivuzizersit://vimo-home/mypolicy?id=mypolicy" }),
  },
  {
    uid: "mood-workout",
    story: "moodWorkout",
    mode: "passcode",
    target: "vimo-e-hub/details?ehubDetailsId=vimo-ps-moodgym",
    title: { en: "Mood Workout", zh: "心情健身室" },
    text: { en: "Five weeks of training for a lighter mind", zh: "五星期練習，讓心情更輕鬆" },
    focus: { en: "Free for customers", zh: "客戶免費" },
    profiles: ["EB-Whitelist"],
  },
  {
    uid: "step-bonus",
    story: "stepBonus",
    mode: "passcode",
    target: "vimo-vhis/myPrivilegesCtaCallback",
    title: { en: "Your steps earn a bonus", zh: "步數化作獎賞" },
    text: { en: "See how many days you have reached", zh: "查看您的達標日數" },
    focus: { en: "Open my step bonus", zh: "查看步數獎賞" },
    profiles: ["LIFE"],
  },
  {
    uid: "sports-accidents",
    story: "sport",
    mode: "passcode",
    target: offerPage("sportspaoffer"),
    title: { en: "Accident cover for sport", zh: "運動意外保障" },
    text: { en: "Three months for runners, riders and climbers", zh: "跑步、單車及攀石愛好者專享三個月保障" },
    focus: { en: "Free", zh: "免費" },
  },
  {
    uid: "bring-your-friends",
    story: "friends",
    mode: "passcode",
    target: offerPage(REFERRAL_OFFER),
    title: { en: "Bring your friends", zh: "推薦好友" },
    text: { en: "You both get a voucher when a friend buys a policy", zh: "好友投保，雙方均可獲贈禮券" },
    focus: { en: "HK$200 each", zh: "各得200港元" },
  },
  {
    uid: "lumora-for-women",
    story: "women",
    mode: "passcode",
    target: offerPage("womenscare"),
    title: { en: "Lumora for women", zh: "瑩嵐女性保障" },
    text: { en: "A consultant calls you and finds the right plan", zh: "顧問致電為您挑選合適計劃" },
    focus: { en: "Call me back", zh: "請聯絡我" },
  },
  {
    uid: "green-survey",
    story: "trees",
    mode: "passcode",
    target: offerPage("gogreensurvey"),
    title: { en: "The green survey", zh: "綠色生活問卷" },
    text: { en: "1,240 answers, and as many trees", zh: "1,240份回覆，種下同等數目的樹木" },
    focus: { en: "See the result", zh: "查看成果" },
  },
  {
    uid: "travel-call",
    mode: "passcode",
    target: `cms-webview?${new URLSearchParams({ url: "/call-me-back", leadFormOptionsMap: JSON.stringify(travelCall) })}`,
    title: { en: "Questions before you travel?", zh: "旅行前有疑問？" },
    text: {
      en: "We call you back and find the right cover, with 15% off",
      zh: "專人致電為您挑選合適保障，更享八五折優惠",
    },
    focus: { en: "Call me back", zh: "請聯絡我" },
  },
];

/**
 * Picks the first way that applies: page, banner, target, own page. The app's links go through
 * appLink, which escapes the complete target once more.
 */
function linkOf({ uid, title, target, page, banner }: Offer, lang: Language, origin: string) {
  // Comes first, so an offer with a page never uses its banner or target.
  if (page) return sitePage(page);
  // From here on there's no page. Without a banner, target decides between a link into the app and
  // the offer's own page, which alone needs the uid and the origin.
  if (!banner) return target ? appLink(target) : ownPage(uid, title, lang, origin);
  // The label is added last and would replace one returned by banner. Values are escaped twice:
  // the title "Travel insurance" becomes "Travel+insurance" in the target and "Travel%2Binsurance"
  // in the finished link.
  return appLink(`vimo-banner-routing?${new URLSearchParams({ ...banner(lang), label: title[lang] })}`);
}

/**
 * Optional parts that an offer lacks become undefined rather than an empty text or list, and
 * JSON.stringify leaves such keys out. For cooking-class, guardFields returns the queue "campaign"
 * that it names; tai-chi, also with the mode "login", names none and has no queue.
 */
function offerData(offer: Offer, lang: Language, origin: string) {
  const { title, story, notice, date, time } = offer;
  return {
    title: title[lang],
    content: offer.text[lang],
    duration: offer.duration,
    key_focus: offer.focus[lang],
    campaign_notice: notice && [{ text: notice.text[lang], icon: notice.icon }],
    campaign_language: offer.spoken?.[lang],
    display_date: date?.[lang],
    display_time: time,
    thumbnail: story && [{ image: picture(story, "wide", origin) }],
    "link-APP": linkOf(offer, lang, origin),
    code: offer.promoCode,
    ...guardFields(offer),
  };
}

/**
 * Builds the documents of one language. Neither list is filtered here: whom a document is for is
 * expressed only in its tags.
 */
export const offerDocuments: Documents = (lang, origin) => {
  // The tab appears twice in each document, as a tag and as my_privileges_tabs, and both come from
  // this one argument so that they agree. The priority is the index plus one, so it starts again
  // at 1 for each list and is the same in both languages.
  const documents = (list: readonly Offer[], tab: string) =>
    list.map((offer, index) => ({
      type: "offer_banner",
      uid: offer.uid,
      tags: [...(offer.profiles ?? PROFILES), "APP", "POSTLOGIN_ONLY", tab],
      data: { ...offerData(offer, lang, origin), my_privileges_tabs: tab, priority: index + 1 },
    }));
  // Events come before offers. As both lists count from 1, harbour-run and travel-half-price share
  // priority 1 and are told apart by their tab.
  return [...documents(events, "EVENTS_AND_CAMPAIGNS"), ...documents(offers, "JOV_PRODUCT_OFFERS")];
};
