/*
 * Builds the privileges page: its cards, the offers and two forms in which customers ask for a
 * call or a talk. The `cards` object feeds two places, the sections of the page and the modules
 * exported as `additionalCards`, and the card's id connects them. Both forms come from one helper
 * and differ in name, campaign and texts.
 */
import type { Texts } from "../configuration";
import type { Customer } from "../customers";
import { campaigns } from "./campaigns";
import { tabs } from "./tabs";

/** Cards without a feature of their own. Each still has an entry among the configuration's modules, with its texts. */
const cards = {
  "privileges-card-harbour-run": {
    subtitle: { en: "Harbour Run", zh: "海濱同樂跑" },
    subjectDesc: { en: "Along the water, with your family", zh: "海濱跑步，全家同行" },
    icon: "images/icon_heart.png",
    cardDeeplink: { host: "vimo-my-privileges", pathname: "events-tab" },
  },
  "privileges-card-invitation": {
    subtitle: { en: "Invite friends", zh: "邀請朋友" },
    subjectDesc: { en: "Show them the app", zh: "一起使用應用程式" },
    icon: "images/icon_support.png",
    cardDeeplink: { host: "vimo-common", pathname: "shareTemplate", query: { templateId: "insuredInvitation" } },
  },
};

/**
 * Wraps each card as `{ privileges: card }` under its id, so a card added to `cards` gets its
 * module and its section together.
 */
export const additionalCards = Object.fromEntries(
  Object.entries(cards).map(([id, privileges]) => [id, { privileges }]),
);

const offerOverlay = {
  id: "new-tab",
  image: "images/img-overlay-zestra.jpg",
  messageHtml: {
    en: "<p><b>All your privileges in one place</b></p><p>Events, offers and what our partners do for you.</p>",
    zh: "<p><b>您的禮遇，一頁盡覽</b></p><p>活動、優惠及合作夥伴為您提供的服務。</p>",
  },
  btnLabel: { en: "Show me", zh: "立即查看" },
};

/**
 * `campaign` ends the address that receives the form, and `name` is part of the link to the
 * success page: "lead-generation" gives "vimo-my-privileges/lead-generation/success". The message
 * is used as HTML, so its markup takes effect.
 */
const leadForm = (origin: string, name: string, campaign: string, title: Texts, message: Texts) => ({
  submissionUrl: `${origin}/api/leads/${campaign}`,
  title,
  messageHtml: message,
  disclaimer: {
    en: `<p>By sending this form you agree that we call you about our products. Read our <a href="${origin}/web/en/privacy">privacy policy</a>.</p>`,
    zh: `<p>提交此表格即表示您同意我們就產品致電您。請參閱<a href="${origin}/web/zh/privacy">私隱政策</a>。</p>`,
  },
  successPage: {
    deepLink: { host: `vimo-my-privileges/${name}/success` },
    ctaDeepLink: { host: "vimo-my-privileges", pathname: "offers-tab" },
  },
});

/**
 * Each card gets a section of its own, in the order of `cards`. The overlay is left out entirely
 * for customers without `hasAllPopUps`.
 */
export const myPrivilegesSettings = (origin: string, customer: Customer, isForTesters: boolean) => ({
  ...tabs("home"),
  privileges: { sections: Object.keys(cards).map((id) => ({ additionalCards: [id] })) },
  offers: campaigns(origin),
  ...(customer.hasAllPopUps && { overlay: offerOverlay }),
  leadGeneration: leadForm(
    origin,
    "lead-generation",
    "lumora",
    { en: "Lumora", zh: "瑩嵐醫療保障" },
    {
      en: 'Let us <span class="myprivileges-banner__bluetitle">call you</span> about Lumora',
      zh: '讓我們<span class="myprivileges-banner__bluetitle">致電</span>介紹瑩嵐',
    },
  ),
  meetOurConsultant: leadForm(
    origin,
    "meet-our-consultant",
    "zestra",
    { en: "Meet our consultant", zh: "預約理財顧問" },
    { en: "Start your Zestra programme with a talk", zh: "由一次傾談開始您的 Zestra 計劃" },
  ),
  vorneApiUrl: `${origin}/api/vorne`,
  goGreenSurveyDebugInSetting: isForTesters,
});
