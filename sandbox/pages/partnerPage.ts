// Where services of the insurer's partners begin.
import { html } from "hono/html";
import { insurerPage, type Language } from "./insurerPage";

const partners = {
  vava: { en: "Video clinic", zh: "視像診所" },
  clinic: { en: "Book a visit", zh: "預約診症" },
  steps: { en: "Join the step bonus", zh: "參加步數獎賞計劃" },
  fertility: { en: "Harbour Fertility Centre", zh: "海港生育中心" },
  sleep: { en: "Sleep coach", zh: "睡眠教練" },
};

const texts = {
  en: {
    hello: "You're now with our partner.",
    doctor: "Doctor",
    clinic: "Clinic",
    body: "Sent along",
    known: "We know you from the app.",
  },
  zh: {
    hello: "您現正使用合作夥伴的服務。",
    doctor: "醫生",
    clinic: "診所",
    body: "隨附資料",
    known: "我們已從應用程式認識您。",
  },
};

interface Visit {
  doctor?: string;
  clinic?: string;
  /** What came with the request. */
  body?: string;
  hasToken?: boolean;
}

/** Nothing for a partner that there isn't. `chosen` is what the app says of the visit. */
export function partnerPage(language: Language, id: string, chosen: Visit) {
  if (!Object.hasOwn(partners, id)) return undefined;
  const t = texts[language];
  const title = partners[id as keyof typeof partners][language];
  const line = (label: string, value: string | undefined) => value && html`<p><b>${label}</b> ${value}</p>`;
  const content = html`
    <h1>${title}</h1>
    <p>${t.hello}</p>
    ${line(t.doctor, chosen.doctor)}${line(t.clinic, chosen.clinic)}${line(t.body, chosen.body)}
    ${chosen.hasToken && html`<p>${t.known}</p>`}`;
  return insurerPage(language, title, content);
}
