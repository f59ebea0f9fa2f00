// The chat assistant Vimo: its pictures and its speech bubbles.
import type { Texts } from "./configuration";

const face = `
  <circle cx="35.5" cy="35.5" r="35.5" fill="#fff"/><circle cx="35.5" cy="35.5" r="32.5" fill="#494df4"/>
  <path fill="#fff" d="M35.500 18C24 18 16 25 16 34.500c0 5 2.300 9.300 6 12.300V55l7.500-4.600c1.900.4 3.900.6 6 .6C47 51 55 44 55 34.500S47 18 35.500 18z"/>
  <circle cx="28" cy="32" r="2.600" fill="#00008f"/><circle cx="43" cy="32" r="2.600" fill="#00008f"/>
  <path fill="none" stroke="#00008f" stroke-width="2.600" stroke-linecap="round" d="M27.500 38.500c2 3 4.800 4.500 8 4.500s6-1.500 8-4.500"/>`;

/** The chat's button on the home screen, which appears when the speech bubble has disappeared. */
const talking = `
  <path fill="#fff" stroke="#494df4" stroke-width="2" d="M12 5h20a10 10 0 0 1 10 10v4a10 10 0 0 1-10 10h-2l-1 7-7-7H12A10 10 0 0 1 2 19v-4A10 10 0 0 1 12 5z"/>
  <g fill="#494df4"><circle cx="14" cy="17" r="2.500"/><circle cx="22" cy="17" r="2.500"/><circle cx="30" cy="17" r="2.500"/></g>
  <g transform="translate(28)">${face}</g>`;

const drawing = (width: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="213" viewBox="0 0 ${width} 71">${content}</svg>`;

export const chatPictures: ReadonlyMap<string, string> = new Map([
  ["face", drawing(71, face)],
  ["talking", drawing(99, talking)],
]);

interface Bubble {
  /** Different for each bubble of a page: the app stores it to remember which ones the customer has closed. */
  startDate: string;
  title: Texts;
  text: Texts;
  button: Texts;
  target: string;
}

const bubbles: Bubble[] = [
  {
    startDate: "2026-01-01",
    title: { en: "Did you know?", zh: "您知道嗎？" },
    text: { en: "New events for you and your family are waiting below.", zh: "下方有為您和家人而設的新活動。" },
    button: { en: "Show me", zh: "帶我去看" },
    target: "vimo-home-revamp/events-tab",
  },
  {
    startDate: "2026-01-02",
    title: { en: "Save with us", zh: "精明之選" },
    text: {
      en: "Members pay less for travel insurance this month.",
      zh: "本月底前，會員投保旅遊保險有優惠。",
    },
    button: { en: "See the offers", zh: "查看優惠" },
    target: "vimo-home-revamp/offers-tab",
  },
];

export const speechBubbles = (language: keyof Texts) =>
  bubbles.map(({ startDate, title, text, button, target }) => ({
    pageID: "vimo-home-revamp/home",
    startDate,
    bubbleSwitch: true,
    headerTitle: title[language],
    content: text[language],
    buttonText: button[language],
    landingUrl: target,
    closeText: { en: "Not now", zh: "稍後再說" }[language],
    appearAfterSecond: 2,
    dismissAfterSecond: 15,
    // A closed bubble may appear again after three days.
    closeMode: "3",
  }));
