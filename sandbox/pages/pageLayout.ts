// The layout and style of the insurer's web pages.
import { html, raw } from "hono/html";
import type { IllustrationName } from "../data/illustrations";
import { phones } from "../data/phones";

export type Language = "en" | "zh";
export const languageOf = (text: string | undefined): Language => (text === "zh" ? "zh" : "en");

type Content = ReturnType<typeof html> | string;

const style = `
  * { box-sizing: border-box }
  [hidden] { display: none !important }
  body { margin: 0 auto; max-width: 480px; padding: 24px 24px 40px; font: 16px/1.5 "Source Sans Pro", "PingFang HK", "Noto Sans HK", "Noto Sans CJK HK", Arial, sans-serif; color: #333; background: #fff; overflow-wrap: anywhere }
  h1 { margin: 0 0 8px; font-size: 28px; line-height: 1.25; font-weight: 600; color: #00008f }
  h2 { margin: 32px 0 8px; font-size: 18px; font-weight: 600; color: #00008f }
  p { margin: 0 0 16px }
  ul, ol { margin: 0 0 16px; padding-left: 20px }
  a { color: #494df4 }
  li > a { display: inline-block; padding: 10px 0 }
  label { display: block; margin: 20px 0 6px; font-weight: 600 }
  input:not([type=checkbox], [type=radio]), textarea, select { width: 100%; height: 48px; padding: 0 14px; border: 1px solid #767676; border-radius: 8px; font: inherit; color: inherit; background: #fff }
  textarea { height: auto; padding: 12px 14px }
  select { padding-right: 40px; appearance: none; background: #fff url('data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="12" height="8" fill="none" stroke="%23494df4" stroke-width="2"><path d="M1 1l5 5 5-5"/></svg>') no-repeat right 16px center }
  fieldset { margin: 24px 0 0; padding: 0; border: 0 }
  legend { padding: 0; font-weight: 600 }
  fieldset .choice { margin-top: 14px }
  input:focus-visible, button:focus-visible, a:focus-visible { outline: 3px solid #b6b8fb; outline-offset: 1px }
  .choice { display: flex; align-items: center; gap: 12px; margin: 20px 0 0; font-weight: 400 }
  .choice input { flex: none; width: 22px; height: 22px; margin: 0; accent-color: #494df4 }
  button, .button { display: block; width: 100%; min-height: 48px; margin: 24px 0 0; padding: 11px 16px; border: 1px solid #494df4; border-radius: 24px; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #fff; background: #494df4; cursor: pointer }
  button:disabled { opacity: 0.5 }
  .plain { margin-top: 12px; color: #494df4; background: #fff }
  .error { margin: 16px 0 0; padding: 12px 16px; border-radius: 8px; color: #8f0f24; background: #fdeef0 }
  .card { margin: 16px 0; padding: 16px; border: 1px solid #e5e5e5; border-radius: 12px }
  .card > :last-child { margin-bottom: 0 }
  .card > h2:first-child { margin-top: 0 }
  .card ul { margin: 8px 0 0 }
  img { display: block; width: 100%; border-radius: 12px }
  .hero { width: calc(100% + 48px); max-width: none; margin: -24px -24px 24px; border-radius: 0 }
  .note { margin: 16px 0 8px; color: #666 }
  .news { display: block; color: inherit; text-decoration: none }
  .news h2 { margin-top: 16px }
  .said { border: 0; background: #ededfe }
  summary { font-weight: 600; color: #494df4; cursor: pointer }
  summary ~ p { margin-top: 8px }
  .rows { margin: 0 0 16px }
  .rows div { display: flex; flex-wrap: wrap; justify-content: space-between; gap: 4px 16px; padding: 14px 0; border-bottom: 1px solid #e5e5e5 }
  .rows dd { margin: 0 0 0 auto; font-weight: 600; text-align: right }
  .brand { margin: 0 0 20px; font-size: 22px; font-weight: 600; letter-spacing: 3px; color: #00008f }
  .links { margin-top: 24px; text-align: center }
  .links a { display: inline-block; padding: 8px }
`;

/** A picture at the top of a page, as wide as the page. */
export const hero = (illustration: IllustrationName) =>
  html`<img class="hero" src="/content/pictures/${illustration}-wide.jpg" alt="">`;

const call = { en: "Call ", zh: "致電" };

export const callButton = (language: Language, { link, number }: { link: string; number: string }, look = "") =>
  html`<a class="button ${look}" href="${link}">${call[language]}${number}</a>`;

export const hotline = (language: Language) => callButton(language, phones.service);

/** Empty space at the top, which the app's top bar may cover. */
export const topBarSpace = html`<div style="height: 40px"></div>`;

export const insurerPage = (language: Language, title: string, content: Content, script = "") => html`<!doctype html>
<html lang="${language === "zh" ? "zh-HK" : "en"}">
  <head>
    <title>${title} | JOV</title>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <link rel="stylesheet" href="/content/fonts.css">
    <style>${raw(style)}</style>
  </head>
  <body>
    ${content}
    ${script && html`<script>${raw(script)}</script>`}
  </body>
</html>`;
