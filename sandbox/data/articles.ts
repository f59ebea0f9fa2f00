// The articles of the insurer's health news.
import type { Texts } from "./configuration";
import type { IllustrationName } from "./illustrations";

/** The names of the categories, which are part of the app's settings. Articles name their category by these keys. */
export const categoryLabels = {
  body: { en: "Body", zh: "身體" },
  food: { en: "Food", zh: "飲食" },
} satisfies Record<string, Texts>;

export interface Article {
  uid: string;
  illustration: IllustrationName;
  publishDate: string;
  minutes: number;
  /** A key of `categoryLabels`, or the texts of a category that the app's settings don't have yet. */
  category: keyof typeof categoryLabels | Texts;
  /** May contain HTML tags, with which editors mark words. */
  title: Texts;
  summary: Texts;
  text: Texts;
}

const mind = { en: "Mind", zh: "心靈" };

export const articles: readonly Article[] = [
  {
    uid: "flu-season",
    illustration: "fluSeason",
    publishDate: "2026-01-12",
    minutes: 4,
    category: "body",
    title: { en: "Five ways through the <em>flu season</em>", zh: "五招<em>應對流感高峰期</em>" },
    summary: {
      en: "It isn't too late for a vaccine. It helps, and so do soap, sleep and an open window.",
      zh: "現在接種疫苗仍未算遲。勤洗手、睡眠充足和保持空氣流通同樣重要。",
    },
    text: {
      en: "It takes two weeks until the vaccine protects you, so don't wait for the first cough in the office. Wash your hands when you come home, air the rooms twice a day, and stay in bed when you have a fever. See a doctor when it lasts for more than three days.",
      zh: "疫苗需時約兩星期才能產生保護作用，宜及早接種。回家後先洗手，每日早晚打開窗戶通風；發燒時應留在家中休息，如持續超過三日，請盡快求醫。",
    },
  },
  {
    uid: "sleep-habits",
    illustration: "sleep",
    publishDate: "2026-01-05",
    minutes: 6,
    category: mind,
    title: { en: "How to fall asleep in a city that never does", zh: "在不夜城安睡的方法" },
    summary: {
      en: "A fixed hour, a cool room and no screen in bed do more than any pill.",
      zh: "定時就寢、保持房間涼快、不在床上看手機，比安眠藥更有效。",
    },
    text: {
      en: "Most adults in Hong Kong sleep less than seven hours. Go to bed at the same time every day, on Sundays too. Keep the room below 22 degrees, and leave the phone in the kitchen. Whoever still lies awake after twenty minutes should get up and read.",
      zh: "大部分香港成年人每晚睡眠不足七小時。建議每天同一時間就寢，星期日亦不例外；室溫保持在22度以下，並把手機留在廳中。如二十分鐘後仍未入睡，不妨起床看書。",
    },
  },
  {
    uid: "less-salt",
    illustration: "lessSalt",
    publishDate: "2025-12-18",
    minutes: 3,
    category: "food",
    title: { en: "Less salt, and you won't miss it", zh: "少鹽也美味" },
    summary: {
      en: "Ginger, lime and spring onions take its place, and your heart will thank you.",
      zh: "以薑、青檸和葱代替，既美味又護心。",
    },
    text: {
      en: "Soups and sauces hold most of the salt that we eat. Ask for the sauce on the side, leave half of the soup, and taste before you reach for the soy sauce. After three weeks your tongue is used to it.",
      zh: "湯和醬汁是鹽分的主要來源。外出用膳時可要求醬汁另上，湯只喝一半，先試味再加豉油。三星期後，味蕾便會習慣。",
    },
  },
  {
    uid: "desk-stretches",
    illustration: "deskStretches",
    publishDate: "2025-12-04",
    minutes: 5,
    category: "body",
    title: { en: "Six stretches for a day at the desk", zh: "六個辦公室伸展動作" },
    summary: {
      en: "Two minutes every hour keep neck and shoulders from hurting.",
      zh: "每小時花兩分鐘，遠離肩頸痛。",
    },
    text: {
      en: "Look over each shoulder, roll both of them back, reach for the ceiling and lean to each side. Then stand up and walk to the window. The eyes want a rest, too: look at something far away for twenty seconds.",
      zh: "左右轉頭、向後轉動雙肩、雙手向上伸展、左右側彎，然後站起來走到窗邊。雙眼也需要休息：望向遠處二十秒。",
    },
  },
  {
    uid: "first-trail",
    illustration: "firstTrail",
    publishDate: "2025-11-20",
    minutes: 7,
    category: "body",
    title: { en: "Your first hike: easy trails with a view", zh: "行山新手路線：輕鬆上路賞美景" },
    summary: {
      en: "Three walks of two hours each, all with a bus stop at both ends.",
      zh: "三條兩小時路線，起點終點均有巴士站。",
    },
    text: {
      en: "From To Tei Wan over the Dragon's Back to Big Wave Bay, from Parkview past the Tai Tam reservoirs, or from Braemar Hill along Sir Cecil's Ride. Start early, take a litre of water and tell somebody where you go. Shoes with a good sole matter more than anything else. Turn back when clouds gather: the hill will still be there next week.",
      zh: "由土地灣經龍脊往大浪灣、由陽明山莊經大潭水塘往大潭道，或由寶馬山沿金督馳馬徑往黃泥涌峽。及早出發，帶備一公升水，並告知家人行程。一雙鞋底抓地力強的鞋最為重要。如天色轉壞，應立即折返，山不會跑掉。",
    },
  },
  {
    uid: "talk-about-it",
    illustration: "talkAboutIt",
    publishDate: "2025-11-06",
    minutes: 4,
    category: mind,
    title: { en: "Talk about it: how to help a friend who worries", zh: "傾訴的力量：如何陪伴憂慮的朋友" },
    summary: {
      en: "Listen first. Advice can wait until somebody asks for it.",
      zh: "先聆聽，待對方需要時才給予意見。",
    },
    text: {
      en: "Ask open questions, and let silence be. Don't say that others have it worse. When your friend can't sleep or eat for weeks, offer to call a counsellor together.",
      zh: "多問開放式問題，容許沉默，不要說「其他人更慘」。如朋友連續數星期失眠或食慾不振，可提議一起聯絡輔導員。",
    },
  },
];
