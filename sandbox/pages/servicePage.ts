// What the insurer's site says of a service.
import { html } from "hono/html";
import type { Service } from "../data/services";
import { hero, hotline, insurerPage, type Language } from "./insurerPage";

const texts = {
  en: { questions: "Do you have questions?", hours: "We are here every day from 8 a.m. to 10 p.m." },
  zh: { questions: "有疑問嗎？", hours: "服務時間為每日上午8時至晚上10時。" },
};

export function servicePage(language: Language, { label, text, story }: Service) {
  const t = texts[language];
  const content = html`
    ${hero(story)}
    <h1>${label[language]}</h1>
    <p>${text[language]}</p>
    <h2>${t.questions}</h2><p>${t.hours}</p>
    ${hotline}`;
  return insurerPage(language, label[language], content);
}
