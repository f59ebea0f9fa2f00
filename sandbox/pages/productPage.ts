// Product pages on partners' sites. The app hides some parts, and opens its own form when an enquiry button is pressed.
import { html } from "hono/html";
import type { Texts } from "../data/configuration";
import type { IllustrationName } from "../data/illustrations";
import { hero, insurerPage, type Language } from "./pageLayout";

interface Product {
  illustration: IllustrationName;
  title: Texts;
  text: Texts;
  points: readonly Texts[];
}

/** By partner and page name. */
const products = new Map<string, Product>([
  [
    "zestra/wellness-card",
    {
      illustration: "wellnessCard",
      title: { en: "Zestra wellness card", zh: "Zestra 康體優惠卡" },
      text: {
        en: "One card for the gym, the spa and the dietitian. You pay by the visit, and less than at the door.",
        zh: "一卡通行健身中心、水療及營養師服務，按次收費，較門市價優惠。",
      },
      points: [
        { en: "48 places in Hong Kong and Macau", zh: "港澳共48個地點" },
        { en: "No joining fee", zh: "免入會費" },
      ],
    },
  ],
  [
    "zestra/places",
    {
      illustration: "sport",
      title: { en: "Where the card counts", zh: "適用地點" },
      text: {
        en: "From Kennedy Town to Coloane: show the card on your phone at the desk.",
        zh: "由堅尼地城至路環，於櫃檯出示手機上的優惠卡即可。",
      },
      points: [
        { en: "Hong Kong Island: 19", zh: "香港島：19個" },
        { en: "Kowloon: 17", zh: "九龍：17個" },
        { en: "Macau: 12", zh: "澳門：12個" },
      ],
    },
  ],
  [
    "lumora/plan-for-women",
    {
      illustration: "women",
      title: { en: "Lumora for women", zh: "瑩嵐女性保障" },
      text: {
        en: "Cover for the illnesses that women fear most, from the first diagnosis.",
        zh: "保障女性最擔心的疾病，由首次確診開始。",
      },
      points: [
        { en: "HK$500,000 at once", zh: "一筆過賠償HK$500,000" },
        { en: "A check-up every second year", zh: "每兩年一次身體檢查" },
      ],
    },
  ],
  [
    "lumora/questions",
    {
      illustration: "lumora",
      title: { en: "Questions and answers", zh: "常見問題" },
      text: {
        en: "Who can join? Every woman between 18 and 60. Pregnancy is no obstacle.",
        zh: "誰可投保？所有18至60歲女性，懷孕亦可申請。",
      },
      points: [],
    },
  ],
]);

/** Each partner's second page. The app's settings don't list it, so its enquiry buttons stay as they are. */
const others = { zestra: "places", lumora: "questions" };

const texts = {
  en: {
    app: "Get our own app to see your visits.",
    call: "Call me back",
    visit: "Ask a consultant",
    basket: "Put in the basket",
    more: "More about it",
    sent: "Thank you. The partner will call you.",
  },
  zh: {
    app: "下載我們的應用程式查看使用紀錄。",
    call: "請致電我",
    visit: "向顧問查詢",
    basket: "加入購物籃",
    more: "了解更多",
    sent: "多謝，合作夥伴將致電您。",
  },
};

export function productPage(language: Language, partner: string, page: string) {
  const product = products.get(`${partner}/${page}`);
  if (!product) return undefined;
  const t = texts[language];
  const other = others[partner as keyof typeof others];
  const isOther = page === other;
  const sent = `document.querySelector("#sent").hidden = false`;
  const content = html`
    ${hero(product.illustration)}
    <p class="card partner-app">${t.app}</p>
    <h1>${product.title[language]}</h1>
    <p>${product.text[language]}</p>
    <ul>${product.points.map((point) => html`<li>${point[language]}</li>`)}</ul>
    <p id="sent" hidden>${t.sent}</p>
    <button type="button" class="btn enquiry" data-partner-form="call" onclick="${sent}">${t.call}</button>
    <button type="button" class="btn enquiry plain" data-partner-form="visit" onclick="${sent}">${t.visit}</button>
    <button type="button" class="btn plain" data-category="plan-buy">${t.basket}</button>
    ${isOther ? "" : html`<p class="links"><a href="/web/${language}/products/${partner}/${other}">${t.more}</a></p>`}`;
  return insurerPage(language, product.title[language], content);
}
