// Content of the before-login screen: banners, quick links and the insurer's contacts.
import type { Texts } from "../configuration";
import type { IllustrationName } from "../illustrations";
import { phones } from "../phones";
import { serviceLabel } from "../services";
import type { SitePage } from "../sitePage";
import {
  ANYBODY,
  appLink,
  type CreateDocuments,
  type Guard,
  guardFields,
  type Language,
  picture,
  sitePageLink,
  whatsOnPath,
} from "./document";

/**
 * The mode and the queue come from Guard and reach the document through guardFields. They apply to
 * the banner's link whether it opens a target in the app or a page of the site.
 */
interface Banner extends Guard {
  uid: string;
  /**
   * Names the picture in two shapes, "poster" and "wide", so an illustration used here needs a
   * file for both.
   */
  illustration: IllustrationName;
  look: "light" | "dark";
  /** In seconds. */
  duration?: number;
  title: Texts;
  text: Texts;
  /** The link that the banner opens in the app. Without it, the banner has its own page on the content site. */
  target?: string;
  /** Further content of the banner's own page, after its picture, title and text. */
  page?: Partial<SitePage>;
}

/**
 * Either page or target should be set. If both are, target wins in quickLinkData; if neither is,
 * the link is an empty path.
 */
interface QuickLink extends Guard {
  uid: string;
  icon: string;
  title: Texts;
  text: Texts;
  /** The path of the page that it opens on the content site. */
  page?: string;
  /** The link that it opens in the app, instead of `page`. */
  target?: string;
}

/** Returns a link to the list of policies with which the customer can use the service. */
const policyListLink = (id: "claimsubmit" | "mycards") => `vimo-home/mypolicy?id=${id}`;

interface Contact {
  phone?: string;
  email?: string;
  /**
   * Only switches the address fields on. The address itself is the text of the label.
   */
  address?: boolean;
  label: Texts;
}

/**
 * The order here is the order of the documents. A uid is part of the document's id and, for a
 * banner without a target, of its page's path and its key in bannerPages. Renaming one therefore
 * changes the id, the link and the page's key together, and a duplicate would replace the earlier
 * page in the map.
 */
const preloginBanners: Banner[] = [
  {
    uid: "yearly-check-up",
    illustration: "checkUp",
    look: "light",
    duration: 6,
    mode: "guest",
    title: { en: "One check-up a year", zh: "每年一次身體檢查" },
    text: {
      en: "Found early, most conditions are easier to treat. See what is covered.",
      zh: "及早發現，治療更輕鬆。查看保障。",
    },
    page: {
      points: [
        { en: "Most group and health plans pay for one check-up a year", zh: "大部分團體及醫療計劃包括每年一次體檢" },
        { en: "Four centres in Hong Kong and Macau", zh: "港澳共四間體檢中心" },
        { en: "The report comes a week later, in both languages", zh: "一星期後獲中英文報告" },
      ],
      buttons: [{ label: { en: "Book a check-up", zh: "預約體檢" }, to: "/partners/check-up" }],
    },
  },
  {
    uid: "travel-cover",
    illustration: "lightLuggage",
    look: "dark",
    queue: "campaign",
    mode: "passcode",
    target: `vimo-banner-routing?${new URLSearchParams({ landingUrl: "/aio/api/travel", promoCode: "YEAR20" })}`,
    title: { en: "Travel light, covered well", zh: "輕裝出行，保障周全" },
    text: {
      en: "20% off annual travel cover for members until the end of the month.",
      zh: "月底前投保全年旅遊保險，會員享八折。",
    },
  },
  {
    uid: "walk-and-win",
    illustration: "stepBonus",
    look: "light",
    duration: 8,
    mode: "passcode",
    title: { en: "Your steps pay off", zh: "步步有賞" },
    text: {
      en: "Walk 9,000 steps a day for a bonus of up to 15% of your premium.",
      zh: "每日行足9,000步，獎賞高達保費的15%。",
    },
    page: {
      points: [
        { en: "For Step Ahead plans", zh: "適用於「步步安康」計劃" },
        { en: "Connect your phone or your watch", zh: "連接您的手機或手錶" },
        { en: "Reach the goal on 200 days of a policy year", zh: "於保單年度內達標200日" },
        {
          en: "Get 10% or 15% of that year's premium, as your policy says",
          zh: "獲得該年度保費的10%或15%，以保單為準",
        },
      ],
      buttons: [{ label: { en: "Join the step bonus", zh: "參加步數獎賞" }, to: "aktivo-onboarding/jov-goal" }],
    },
  },
  {
    uid: "webinars",
    illustration: "askTheDoctor",
    look: "dark",
    queue: "campaign",
    mode: "login",
    target: "vimo-webinar/direct",
    title: { en: "Ask the doctor, live", zh: "名醫直播解答" },
    text: {
      en: "Members join our webinars for free, from wherever they are.",
      zh: "會員免費參加網上講座，與專家即時交流。",
    },
  },
];

/**
 * Links to the site have a page and links into the app a target. Those into the app are behind the
 * passcode here and name no queue, so guardFields gives them "service", while the guest links get
 * none.
 */
const quickLinks: QuickLink[] = [
  {
    uid: "health-news",
    icon: "healthservice/wellness-offers",
    mode: "guest",
    page: "/health-news",
    title: { en: "Health news", zh: "健康資訊" },
    text: { en: "New every week", zh: "每週更新" },
  },
  {
    uid: "find-a-clinic",
    icon: "policyservice/china-hospital-search",
    mode: "guest",
    page: "/clinics",
    title: { en: "Find a clinic", zh: "尋找診所" },
    text: { en: "Near you", zh: "就在附近" },
  },
  {
    uid: "make-a-claim",
    icon: "policyservice/make-a-claim",
    mode: "passcode",
    target: policyListLink("claimsubmit"),
    title: { en: "Make a claim", zh: "申請索償" },
    text: { en: "In 3 minutes", zh: "三分鐘完成" },
  },
  {
    uid: "health-card",
    icon: "policyservice/ehealth-card",
    mode: "passcode",
    target: policyListLink("mycards"),
    title: { en: "Health card", zh: "電子醫療卡" },
    text: { en: "Always with you", zh: "隨身攜帶" },
  },
];

/**
 * Numbers come from the shared phones: withCode is what the phone field holds, and number is what
 * the label shows. Changing a number there updates both at once. Each section becomes one slice of
 * a single document.
 */
const support: { title: Texts; contacts: Contact[] }[] = [
  {
    title: { en: "Customer service", zh: "客戶服務" },
    contacts: [
      {
        phone: phones.service.withCode,
        email: "care@jov.example",
        label: { en: `Hong Kong: ${phones.service.number}`, zh: `香港：${phones.service.number}` },
      },
      {
        phone: phones.macau.withCode,
        label: { en: `Macau: ${phones.macau.number}`, zh: `澳門：${phones.macau.number}` },
      },
    ],
  },
  {
    title: { en: "Group medical claims", zh: "團體醫療索償" },
    contacts: [
      {
        phone: phones.groupMedical.withCode,
        label: { en: phones.groupMedical.number, zh: phones.groupMedical.number },
      },
    ],
  },
  {
    title: serviceLabel("nursehotline"),
    contacts: [
      {
        phone: phones.nurses.withCode,
        label: { en: `${phones.nurses.number} (24 hours)`, zh: `${phones.nurses.number}（24小時）` },
      },
    ],
  },
  {
    title: { en: "Visit us", zh: "親臨客戶服務中心" },
    contacts: [
      {
        address: true,
        label: {
          en: "Ground floor, Harbour Tower\\n18 Quay Street, Kowloon\\nMonday to Friday, 9:00 to 17:30",
          zh: "九龍碼頭街18號\\n海港大樓地下\\n星期一至五 上午9時至下午5時30分",
        },
      },
    ],
  },
];

/** The pages of the banners without a `target`, by their ids. */
export const bannerPages: ReadonlyMap<string, SitePage> = new Map(
  preloginBanners
    .filter(({ target }) => !target)
    .map(({ uid, illustration, title, text, page }) => [uid, { illustration, title, text, ...page }]),
);

/**
 * Without a target, the link leads to whatsOnPath(uid), for example "/whats-on/yearly-check-up".
 * The page behind it is the bannerPages entry with the same uid. Both places test whether target
 * is truthy, so an empty string counts as no target in both; change the two tests together, or a
 * banner could link to a page that isn't in the map.
 */
function bannerData(banner: Banner, lang: Language, origin: string) {
  const { uid, illustration, look, duration, title, text, target } = banner;
  // Decides the mask and the logo colour below as a pair, so that they can't contradict each
  // other: "Normal" and "Normal" for a light look, "Dark" and "White" for a dark one.
  const isLight = look === "light";
  return {
    title: title[lang],
    content: text[lang],
    duration,
    thumbnail: [
      {
        tagline: title[lang],
        description: text[lang],
        vertical_image: picture(illustration, "poster", origin),
        image: picture(illustration, "wide", origin),
        mask: isLight ? "Normal" : "Dark",
        foreground_logo_color: isLight ? "Normal" : "White",
      },
    ],
    "link-APP": target ? appLink(target) : sitePageLink(whatsOnPath(uid)),
    ...guardFields(banner),
  };
}

/**
 * The rest pattern leaves uid, mode and queue in guard, of which guardFields reads just the last
 * two, so the uid doesn't end up in the data. For make-a-claim, the mode "passcode" without a
 * queue gives the link-queue "service"; for find-a-clinic, the mode "guest" gives undefined.
 */
const quickLinkData = ({ icon, title, text, page = "", target, ...guard }: QuickLink, lang: Language) => ({
  title: title[lang],
  desc: text[lang],
  icon,
  link: target ? appLink(target) : sitePageLink(page),
  ...guardFields(guard),
});

/**
 * Each part is spread only if its value is truthy, as spreading undefined adds nothing. The Macau
 * contact thus has two fields, phone and phone-label, and the first contact has four, with the
 * email address serving as its own label.
 */
const contactData = ({ phone, email, address, label }: Contact, lang: Language) => ({
  ...(phone && { phone, "phone-label": label[lang] }),
  ...(email && { email, "email-label": email }),
  ...(address && { address: label[lang], "address-label": label[lang] }),
});

/**
 * Keeps the order of the sections and of the contacts within them. A section without contacts
 * would still be there, with an empty list of items.
 */
const supportData = (lang: Language) => ({
  slices: support.map(({ title, contacts }) => ({
    primary: { title: title[lang] },
    items: contacts.map((contact) => contactData(contact, lang)),
  })),
});

/**
 * Returns nine documents for a language: four banners, four quick links and one for support. They
 * have neither language nor id yet, as contentDocuments adds both. The quick links share the
 * ANYBODY array itself, so their tags must not be changed in place.
 */
export const beforeLoginDocuments: CreateDocuments = (lang, origin) => [
  ...preloginBanners.map((banner) => ({
    type: "offer_banner",
    uid: banner.uid,
    tags: [...ANYBODY, "APP", "PRELOGIN_ONLY"],
    data: bannerData(banner, lang, origin),
  })),
  ...quickLinks.map((link) => ({
    type: "quick_link",
    uid: link.uid,
    tags: ANYBODY,
    data: quickLinkData(link, lang),
  })),
  { type: "customer_support", uid: "prelogin-support", tags: [], data: supportData(lang) },
];
