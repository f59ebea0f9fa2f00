// Pop-ups of the home screen: tutorial cards, and banners.
import type { Texts } from "../configuration";
import type { IllustrationName } from "../illustrations";
import type { SitePage } from "../sitePage";
import {
  appLink,
  type CreateDocuments,
  type Guard,
  guardFields,
  type Language,
  picture,
  sitePageLink,
  whatsOnPath,
} from "./document";

/** Only customers with these tags get the tutorials and the banners. */
const TUTORIAL_AUDIENCE = ["EB-Whitelist"];
const BANNER_AUDIENCE = ["EB-Pilot"];

interface Card {
  id: string;
  /** Without a picture, the card shows an animation. */
  illustration?: IllustrationName;
  title: Texts;
  text: Texts;
  /** The link that the card's button opens in the app. */
  target?: string;
}

const tutorials: { uid: string; cards: Card[] }[] = [
  {
    uid: "new-home-screen",
    cards: [
      {
        id: "new-home-screen-1",
        title: { en: "A new day, a new home screen", zh: "新一天，新主頁" },
        text: { en: "Your services, reminders and offers on one page.", zh: "服務、提示及優惠，盡在一頁。" },
      },
      {
        id: "new-home-screen-2",
        illustration: "newServices",
        title: { en: "What's new is marked NEW", zh: "新服務設有「NEW」標示" },
        text: { en: "Tap it once, and the mark is gone.", zh: "輕按一下，標示便會消失。" },
      },
    ],
  },
  {
    uid: "offers-sheet",
    cards: [
      {
        id: "offers-sheet-1",
        illustration: "offersSheet",
        title: { en: "Pull up for events and offers", zh: "向上拉，發掘活動及優惠" },
        text: { en: "They wait for you at the bottom of the home screen.", zh: "精彩內容就在主頁下方。" },
        target: "vimo-home-revamp/events-tab",
      },
    ],
  },
];

const tutorialCard = ({ id, illustration, title, text, target }: Card, lang: Language, origin: string) => ({
  banner_id: id,
  title: title[lang],
  content: text[lang],
  button_label: { en: "Take a look", zh: "立即看看" }[lang],
  duration: 5,
  ...(illustration
    ? { image: picture(illustration, "square", origin) }
    : { multimedia_image: { link: `${origin}/content/animations/sunrise.json` } }),
  ...(target && { "link-app": appLink(target), ...guardFields({ mode: "passcode" }) }),
});

interface Banner {
  uid: string;
  illustration: IllustrationName;
  /** Says if the banner's link needs the sign-in or the PIN. Without `mode`, the banner has no link. */
  mode?: Guard["mode"];
  title: Texts;
  text: Texts;
  button: Texts;
  /** Further content of the linked page, after the banner's picture, title and text. */
  page?: Partial<SitePage>;
  /** The three lines of the bubble that announces a discount. */
  discount?: [Texts, Texts, Texts];
}

const banners: Banner[] = [
  {
    uid: "check-up-discount",
    illustration: "checkUp",
    mode: "passcode",
    title: { en: "A check-up for you and one you love", zh: "與摯愛一起體檢" },
    text: { en: "Book two before the end of the month, and both cost less.", zh: "月底前預約二人體檢，同享折扣。" },
    button: { en: "Book now", zh: "立即預約" },
    page: {
      facts: [
        [
          { en: "For each of you", zh: "每位" },
          { en: "HK$1,800 instead of HK$3,000", zh: "HK$1,800（原價HK$3,000）" },
        ],
      ],
      form: "check-up-for-two",
    },
    discount: [
      { en: "Up to", zh: "低至" },
      { en: "40%", zh: "六折" },
      { en: "off", zh: "優惠" },
    ],
  },
  {
    uid: "typhoon-season",
    illustration: "typhoon",
    mode: "guest",
    title: { en: "Ready for the typhoon season?", zh: "準備好迎接風季了嗎？" },
    text: {
      en: "See what your home insurance covers, and what to do first.",
      zh: "了解家居保險的保障範圍及應變方法。",
    },
    button: { en: "Read more", zh: "了解更多" },
    page: {
      points: [
        { en: "Bring in whatever the wind could take", zh: "收起可能被吹走的物品" },
        { en: "Tape nothing: step back from the windows", zh: "無須貼膠紙，遠離窗戶即可" },
        { en: "Take photos of the damage before you repair it", zh: "維修前先拍下損毀情況" },
      ],
      buttons: [{ label: { en: "Show my policies", zh: "查看我的保單" }, to: "vimo-home/mypolicy?id=mypolicy" }],
    },
  },
  {
    uid: "thank-you",
    illustration: "tenYears",
    title: { en: "Ten years together", zh: "同行十載" },
    text: { en: "Thank you for all these years with us.", zh: "感謝您十年來一直信賴我們。" },
    button: { en: "With pleasure", zh: "不用客氣" },
  },
];

/** The pages of the banners that have a link, by their ids. */
export const popupPages: ReadonlyMap<string, SitePage> = new Map(
  banners
    .filter(({ mode }) => mode)
    .map(({ uid, illustration, title, text, page }) => [uid, { illustration, title, text, ...page }]),
);

function bannerData(
  { uid, illustration, title, text, button, discount, mode }: Banner,
  lang: Language,
  origin: string,
) {
  const [first, second, third] = discount ?? [];
  return {
    title: title[lang],
    content: text[lang],
    image: picture(illustration, "wide", origin),
    primary_button_label: button[lang],
    ...(mode && { primary_button_link: sitePageLink(whatsOnPath(uid)), ...guardFields({ mode }) }),
    bubble_switch: discount !== undefined,
    discount_text_1: first?.[lang],
    discount_text_2: second?.[lang],
    discount_text_3: third?.[lang],
  };
}

export const tutorialDocuments: CreateDocuments = (lang, origin) =>
  tutorials.map(({ uid, cards }) => ({
    type: "tutorial_card",
    uid,
    tags: TUTORIAL_AUDIENCE,
    data: { card_id: uid, delay: 1, items: cards.map((card) => tutorialCard(card, lang, origin)) },
  }));

export const bannerDocuments: CreateDocuments = (lang, origin) =>
  banners.map((banner) => ({
    type: "popup_banner",
    uid: banner.uid,
    tags: BANNER_AUDIENCE,
    data: bannerData(banner, lang, origin),
  }));
