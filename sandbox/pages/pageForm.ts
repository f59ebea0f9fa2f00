// Forms on web pages, and the confirmation that replaces a form once it's sent.
import { html } from "hono/html";
import type { Texts } from "../data/configuration";
import type { Customer } from "../data/customers";
import { type FormName, formNamed, type PageForm, type Question } from "../data/forms";
import { dayFromNow, shownDay } from "../days";
import type { Answers } from "../sentForms";
import type { Language } from "./pageLayout";

const texts = {
  en: { failed: "This didn't reach us. Please try again." },
  zh: { failed: "未能提交，請再試一次。" },
};

/** The format that a field accepts, and the browser's hint for other input. */
const formats = {
  number: {
    mode: "tel",
    pattern: "(\\W*\\d){8,}\\W*",
    hint: { en: "At least eight digits", zh: "請輸入至少八位數字" },
  },
  amount: {
    mode: "decimal",
    pattern: "\\d[\\d,]*([.]\\d{1,2})?",
    hint: { en: "For example 580.50", zh: "例如580.50" },
  },
};

export interface PageFormOptions {
  name: FormName;
  /** The subject of the form, such as a policy number. Tells pages with the same form apart. */
  subject?: string;
  /** The text of the form's button, if it isn't the usual one. */
  send?: Texts;
  customer?: Customer;
  /** The first values of the fields, from the page's link or an earlier visit. Options may be in either language. */
  chosen?: Answers;
  /** The answers that the customer has already sent. The page then shows the confirmation instead of the form. */
  answers?: Answers;
}

function field(
  language: Language,
  { name, label, options, preset = "", type = "text", isAmount, isPast, isOwnNumber }: Question,
  { customer, chosen }: Pick<PageFormOptions, "customer" | "chosen">,
) {
  if (options) {
    const known = chosen?.[name] ?? preset;
    const choices = options.map(({ en, zh, [language]: option }) => {
      const state = known === en || known === zh ? "checked" : "";
      return html`<label class="choice">
        <input type="radio" name="${name}" value="${option}" required ${state}>${option}
      </label>`;
    });
    return html`<fieldset><legend>${label[language]}</legend>${choices}</fieldset>`;
  }
  const known = chosen?.[name] ?? (isOwnNumber ? customer?.profile.mobileNo[0] : "");
  const days = isPast ? html`max="${dayFromNow(0)}"` : html`min="${dayFromNow(1)}"`;
  const format = isAmount ? formats.amount : type === "tel" && formats.number;
  const limits = format
    ? html`inputmode="${format.mode}" pattern="${format.pattern}" title="${format.hint[language]}"`
    : type === "date" && days;
  const input =
    type === "letter"
      ? html`<textarea id="${name}" name="${name}" rows="6" required></textarea>`
      : html`<input id="${name}" name="${name}" type="${type}" value="${known}" required ${limits}>`;
  return html`<label for="${name}">${label[language]}</label>${input}`;
}

export function formConfirmation(language: Language, { questions, done, next }: PageForm, answers: Answers) {
  const rows = questions.flatMap(({ name, label, type }) => {
    const value = answers[name];
    if (!value || type === "letter") return [];
    return html`<div><dt>${label[language]}</dt><dd>${type === "date" ? shownDay(value, language) : value}</dd></div>`;
  });
  return html`<div class="card said" role="status">
    <h2>${done[language]}</h2>
    ${rows.length > 0 ? html`<dl class="rows">${rows}</dl>` : ""}
    <p>${next[language]}</p>
  </div>`;
}

export function pageForm(language: Language, { name, subject = "", send, answers, ...visit }: PageFormOptions) {
  const form = formNamed(name);
  if (answers) return formConfirmation(language, form, answers);
  const query = new URLSearchParams({ subject, customer: visit.customer?.jovId ?? "" });
  return html`<form class="sent" action="/web/${language}/forms/${name}?${query}">
    ${form.questions.map((question) => field(language, question, visit))}
    <p class="error" role="alert" hidden>${texts[language].failed}</p>
    <button>${(send ?? form.send)[language]}</button>
  </form>`;
}

/**
 * Sends a form, and disables its button meanwhile. After a success, the button stays disabled. Resolves with undefined
 * if there is no response.
 */
export const sendOnceScript = `
  async function sendOnce(form, request, address = location.href) {
    const [button, error] = [form.querySelector("button"), form.querySelector(".error")];
    error.hidden = button.disabled = true;
    const read = async (reply) => ({ ok: reply.ok, status: reply.status, text: await reply.text() });
    const reply = await fetch(address, { method: "POST", ...request }).then(read).catch(() => undefined);
    if (!reply?.ok) error.hidden = button.disabled = false;
    return reply;
  }
`;

/** Sends the page's forms, and replaces each with the response's HTML. The removed form then gets a "sent" event. */
export const pageFormScript = `
  ${sendOnceScript}
  for (const form of document.querySelectorAll("form.sent")) {
    form.addEventListener("submit", async (event) => {
      event.preventDefault();
      const reply = await sendOnce(form, { body: new FormData(form) }, form.action);
      if (!reply?.ok) return;
      form.outerHTML = reply.text;
      form.dispatchEvent(new Event("sent"));
    });
  }
`;
