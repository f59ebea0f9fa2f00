// What the content service holds. Each record is written once with both languages and served as two documents.

interface Texts {
  en: string;
  zh: string;
}
/**
 * Taken from the keys of Texts, so a language added there becomes valid here and the compiler then
 * asks for its wording in each record. The calls in contentDocuments name their languages one by
 * one and have to be extended by hand.
 */
type Language = keyof Texts;
type Queue = "service" | "campaign";
type Mode = "guest" | "login" | "passcode";

/**
 * One record in one language. The id joins the uid and the language, as in "travel-cover.en",
 * while the uid is the same in both versions and ties them together.
 */
export interface ContentDocument {
  id: string;
  uid: string;
  type: string;
  lang: Language;
  tags: string[];
  data: Record<string, unknown>;
}

interface Banner {
  uid: string;
  scene: string;
  /**
   * Sets two fields together in bannerData: "light" gives "Normal" for both the mask and the logo
   * colour, "dark" gives the mask "Dark" and the logo colour "White".
   */
  look: "light" | "dark";
  /** Seconds. */
  duration?: number;
  /**
   * Takes precedence over the queue that queueOf derives from the mode. A guest or login banner
   * has a queue only if it's named here.
   */
  queue?: Queue;
  mode: Mode;
  title: Texts;
  text: Texts;
}

interface QuickLink {
  uid: string;
  icon: string;
  /**
   * Also decides the queue, since a quick link has no field to name one of its own.
   */
  mode: Mode;
  title: Texts;
  text: Texts;
}

interface Contact {
  phone?: string;
  email?: string;
  /**
   * A flag, not the address: the wording itself stands in the label.
   */
  address?: boolean;
  label: Texts;
}

const preloginBanners: Banner[] = [
  {
    uid: "yearly-check-up",
    scene: "morning",
    look: "light",
    duration: 6,
    mode: "guest",
    title: { en: "One check-up a year", zh: "每年一次身體檢查" },
    text: {
      en: "Most conditions are easier to treat when they are found early. See what your plan covers.",
      zh: "及早發現，治療更輕鬆。立即查看您的計劃保障範圍。",
    },
  },
  {
    uid: "travel-cover",
    scene: "harbour",
    look: "dark",
    queue: "campaign",
    mode: "login",
    title: { en: "Travel light, covered well", zh: "輕裝出行，保障周全" },
    text: {
      en: "20% off annual travel cover for members until the end of the month.",
      zh: "會員專享：月底前投保全年旅遊保險可享八折優惠。",
    },
  },
  {
    uid: "walk-and-win",
    scene: "trail",
    look: "light",
    duration: 8,
    mode: "passcode",
    title: { en: "Walk more, earn more", zh: "多走一步，多賺獎賞" },
    text: {
      en: "Turn 8,000 steps a day into coupons from shops near you.",
      zh: "每日行足八千步，即可換取附近商戶禮券。",
    },
  },
];

const quickLinks: QuickLink[] = [
  {
    uid: "hotline",
    icon: "healthservice/jov-nurse-hotline",
    mode: "guest",
    title: { en: "24-hour help", zh: "24 小時支援" },
    text: { en: "Wherever you are", zh: "身處何地亦然" },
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
    title: { en: "Make a claim", zh: "提交索償" },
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
    contacts: [{ phone: "+852 2802 0000", label: { en: "2802 0000 (24 hours)", zh: "2802 0000（24 小時）" } }],
  },
  {
    title: { en: "Visit us", zh: "親臨客戶服務中心" },
    contacts: [
      {
        address: true,
        label: {
          en: "Ground floor, Harbour Tower\\n18 Quay Street, Kowloon\\nMonday to Friday, 9:00 to 17:30",
          zh: "九龍碼頭街 18 號\\n海港大樓地下\\n星期一至五 上午 9 時至下午 5 時 30 分",
        },
      },
    ],
  },
];

/** A link that opens the page inside the app. */
function appLink(page: string, label: string): { link: string } {
  // The page and the label are escaped here, and the finished target again below, because one link
  // is a parameter of the other. So "?lang=en" becomes "%3Flang%3Den" and then "%253Flang%253Den".
  // Without the first round, an "&" in a label would cut it short. Without the second, "&label="
  // would become a parameter of the outer link.
  const target = `vimo-webview?url=${encodeURIComponent(page)}&label=${encodeURIComponent(label)}`;
  return { link: `https://vimo-deeplink.jov.example/?url=${encodeURIComponent(target)}` };
}

/** Only who unlocks the app has to queue for the services. */
const queueOf = (mode: Mode): Queue | undefined => (mode === "passcode" ? "service" : undefined);

/**
 * For travel-cover in English, this gives the mask "Dark", the queue "campaign" and the type
 * "login". A duration or queue that isn't set stays as a key with the value undefined, which
 * JSON.stringify leaves out.
 */
function bannerData(banner: Banner, lang: Language, origin: string): Record<string, unknown> {
  const isLight = banner.look === "light";
  // The scene "harbour" and the shape "tall" give "/content/pictures/harbour-tall.jpg" after the
  // origin. The origin must not end in a slash, or the path would begin with two.
  const picture = (shape: string) => ({ src: `${origin}/content/pictures/${banner.scene}-${shape}.jpg` });
  return {
    title: banner.title[lang],
    content: banner.text[lang],
    duration: banner.duration,
    thumbnail: [
      {
        tagline: banner.title[lang],
        description: banner.text[lang],
        vertical_image: picture("tall"),
        image: picture("wide"),
        mask: isLight ? "Normal" : "Dark",
        foreground_logo_color: isLight ? "Normal" : "White",
      },
    ],
    "link-APP": appLink(`${origin}/content/pages/${banner.uid}?lang=${lang}`, banner.title[lang]),
    "link-queue": banner.queue ?? queueOf(banner.mode),
    "link-type": banner.mode,
  };
}

const quickLinkData = ({ uid, icon, mode, title, text }: QuickLink, lang: Language, origin: string) => ({
  title: title[lang],
  desc: text[lang],
  icon,
  link: appLink(`${origin}/content/pages/${uid}?lang=${lang}`, title[lang]),
  "link-queue": queueOf(mode),
  "link-type": mode,
});

/**
 * Spreading undefined or false adds no keys, so a contact gets just the fields for what it has.
 * Phones and addresses are labelled with the record's own label, whereas an email address is its
 * own label in both languages.
 */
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

/** The profiles of customers by their policies, and of those who have none or haven't signed in yet. */
const ANYBODY = ["EB", "LIFE", "PNC", "CWP", "placeholder"];

/**
 * Turns all records into documents of one language: three banners, four quick links and a single
 * document for the whole of the support sections.
 */
function inLanguage(lang: Language, origin: string): ContentDocument[] {
  const document = (type: string, uid: string, tags: string[], data: Record<string, unknown>): ContentDocument => ({
    id: `${uid}.${lang}`,
    uid,
    type,
    lang,
    tags,
    data,
  });
  // The quick links share the one ANYBODY array, so changing the tags of one in place would change
  // them for all. The banners get a new array each.
  return [
    ...preloginBanners.map((banner) =>
      document("offer_banner", banner.uid, [...ANYBODY, "APP", "PRELOGIN_ONLY"], bannerData(banner, lang, origin)),
    ),
    ...quickLinks.map((link) => document("quick_link", link.uid, ANYBODY, quickLinkData(link, lang, origin))),
    document("customer_support", "prelogin-support", [], supportData(lang)),
  ];
}

export const contentDocuments = (origin: string): ContentDocument[] => [
  ...inLanguage("en", origin),
  ...inLanguage("zh", origin),
];
