// Pages of the insurer's site that are built from a `SitePage` record.
import { html } from "hono/html";
import type { PageButton, SitePage } from "../data/sitePage";
import { appBridge, followLinksScript } from "./appBridge";
import { type PageFormOptions, pageForm, pageFormScript } from "./pageForm";
import { hero, insurerPage, type Language } from "./pageLayout";

export type Visit = Pick<PageFormOptions, "customer" | "answers" | "chosen" | "subject">;

function pageButton(language: Language, { label, to }: PageButton, look: string, { customer }: Visit) {
  const text = label[language];
  if (to.startsWith("tel:")) return html`<a class="button ${look}" href="${to}">${text}</a>`;
  if (!to.startsWith("/")) return html`<button type="button" class="${look}" data-link="${to}">${text}</button>`;
  const address = `/web/${language}${to}?${new URLSearchParams({ customer: customer?.jovId ?? "" })}`;
  return html`<a class="button ${look}" href="${address}">${text}</a>`;
}

/** Returns everything below the title. */
export function pageParts(language: Language, page: Omit<SitePage, "title">, visit: Visit) {
  const { text, facts = [], points = [], form: name, send, buttons = [] } = page;
  return html`
    <p>${text[language]}</p>
    ${
      facts.length > 0
        ? html`<dl class="rows">${facts.map(([what, it]) => html`<div><dt>${what[language]}</dt><dd>${it[language]}</dd></div>`)}</dl>`
        : ""
    }
    ${points.length > 0 ? html`<ul>${points.map((point) => html`<li>${point[language]}</li>`)}</ul>` : ""}
    ${name ? pageForm(language, { name, send, ...visit }) : ""}
    ${buttons.map((button, index) => pageButton(language, button, name || index > 0 ? "plain" : "", visit))}`;
}

export const sitePageScript = `${appBridge}${followLinksScript}${pageFormScript}`;

export function sitePage(language: Language, page: SitePage, visit: Visit) {
  const title = page.title[language];
  const content = html`${page.illustration ? hero(page.illustration) : ""}<h1>${title}</h1>${pageParts(language, page, visit)}`;
  return insurerPage(language, title, content, sitePageScript);
}
