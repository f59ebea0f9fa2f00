// What everybody gets before the login: banners, quick links and the insurer's contacts.
import type { Texts } from "../configuration";
import type { StoryName } from "../stories";
import {
  ANYBODY,
  appLink,
  type Documents,
  type Guard,
  guardFields,
  type Language,
  ownPage,
  picture,
  sitePage,
} from "./document";

interface Banner extends Guard {
  uid: string;
  story: StoryName;
  look: "light" | "dark";
  /** Seconds. */
  duration?: number;
  title: Texts;
  text: Texts;
  /** Where in the app it leads. Without it, to a page of its own. */
  target?: string;
}

interface QuickLink extends Guard {
  uid: string;
  icon: string;
  title: Texts;
  text: Texts;
  /** A page of the content site. Without it, it leads to a page of its own. */
  page?: string;
}

interface Contact {
  phone?: string;
  email?: string;
  address?: boolean;
  label: Texts;
}

const preloginBanners: Banner[] = [
  {
    uid: "yearly-check-up",
    story: "checkUp",
    look: "light",
    duration: 6,
    mode: "guest",
    title: { en: "One check-up a year", zh: "每年一次身體檢查" },
    text: {
      en: "Most conditions are easier to treat when they are found early. See what your plan covers.",
      zh: "及早發現，治療更輕鬆。查看計劃保障。",
    },
  },
  {
    uid: "travel-cover",
    story: "lightLuggage",
    look: "dark",
    queue: "campaign",
    mode: "login",
    title: { en: "Travel light, covered well", zh: "輕裝出行，保障周全" },
    text: {
      en: "20% off annual travel cover for members until the end of the month.",
      zh: "月底前投保全年旅遊保險，會員享八折。",
    },
  },
  {
    uid: "walk-and-win",
    story: "stepBonus",
    look: "light",
    duration: 8,
    mode: "passcode",
    title: { en: "Walk more, earn more", zh: "多走一步，多賺獎賞" },
    text: {
      en: "Turn 8,000 steps a day into coupons from shops near you.",
      zh: "每日行足八千步，即可換取附近商戶禮券。",
    },
  },
  {
    uid: "webinars",
    story: "askTheDoctor",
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
    icon: "policyservice/hospital-search",
    mode: "guest",
    title: { en: "Find a clinic", zh: "尋找診所" },
    text: { en: "Near you", zh: "就在附近" },
  },
  {
    uid: "make-a-claim",
    icon: "policyservice/make-a-claim",
    mode: "login",
    title: { en: "Make a claim", zh: "申請索償" },
    text: { en: "In 3 minutes", zh: "三分鐘完成" },
  },
  {
    uid: "health-card",
    icon: "policyservice/ehealth-card",
    mode: "passcode",
    title: { en: "Health card", zh: "電子醫療卡" },
    text: { en: "Always with you", zh: "隨身攜帶" },
  },
];

const support: { title: Texts; contacts: Contact[] }[] = [
  {
    title: { en: "Customer service", zh: "客戶服務" },
    contacts: [
      {
        phone: "+852 2519 0000",
        email: "care@jov.example",
        label: { en: "Hong Kong: 2519 0000", zh: "香港：2519 0000" },
      },
      { phone: "+853 2878 0000", label: { en: "Macau: 2878 0000", zh: "澳門：2878 0000" } },
    ],
  },
  {
    title: { en: "Group medical claims", zh: "團體醫療索償" },
    contacts: [{ phone: "+852 2802 0000", label: { en: "2802 0000 (24 hours)", zh: "2802 0000（24小時）" } }],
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

function bannerData(banner: Banner, lang: Language, origin: string) {
  const { uid, story, look, duration, title, text, target } = banner;
  const isLight = look === "light";
  return {
    title: title[lang],
    content: text[lang],
    duration,
    thumbnail: [
      {
        tagline: title[lang],
        description: text[lang],
        vertical_image: picture(story, "tall", origin),
        image: picture(story, "wide", origin),
        mask: isLight ? "Normal" : "Dark",
        foreground_logo_color: isLight ? "Normal" : "White",
      },
    ],
    "link-APP": target ? appLink(target) : ownPage(uid, title, lang, origin),
    ...guardFields(banner),
  };
}

const quickLinkData = ({ uid, icon, title, text, page, ...guard }: QuickLink, lang: Language, origin: string) => ({
  title: title[lang],
  desc: text[lang],
  icon,
  link: page ? sitePage(page) : ownPage(uid, title, lang, origin),
  ...guardFields(guard),
});

const contactData = ({ phone, email, address, label }: Contact, lang: Language) => ({
  ...(phone && { phone, "phone-label": label[lang] }),
  ...(email && { email, "email-label": email }),
  ...(address && { address: label[lang], "address-label": label[lang] }),
});

const supportData = (lang: Language) => ({
  slices: support.map(({ title, contacts }) => ({
    primary: { title: title[lang] },
    items: contacts.map((contact) => contactData(contact, lang)),
  })),
});

export const beforeLoginDocuments: Documents = (lang, origin) => [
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
    data: quickLinkData(link, lang, origin),
  })),
  { type: "customer_support", uid: "prelogin-support", tags: [], data: supportData(lang) },
];
