// Pages for members of a group policy, on the insurer's site. The app recognises them by their addresses.
import { html } from "hono/html";
import type { Policy } from "../data/policy";
import type { Claim } from "../routes/claims";
import { appBridge, followLinksScript } from "./appBridge";
import { benefits } from "./benefits";
import { addReceiptScript, claimHistory, noClaims } from "./claimHistory";
import { healthCards } from "./healthCard";
import { insurerPage, type Language } from "./pageLayout";

/** The rest of the address after the page's name. The app fills in the placeholders. */
const addresses = {
  "check-coverage": "/${onlyPolicyNumber}/${certificateNumber}/entity/${entityCode}/${dependentNo}",
  "claim-history": "?policy_number=${policyNumber}&dependentNo=${dependentNo}",
  "e-health-card": "?policy_number=${policyNumber}&dependentNo=${dependentNo}",
  "inpatient-claim": "?policy_number=${policyNumber}&certificateNumber=${certificateNumber}&dependentNo=${dependentNo}",
  webinar: "?policy_number=${policyNumber}&dependentNo=${dependentNo}",
  exercise: "?policy_number=${policyNumber}",
  contact: "?policy_number=${policyNumber}",
};
export type GroupPage = keyof typeof addresses;

export const groupPageAddress = (origin: string, page: GroupPage): string =>
  `${origin}/\${language}/duvir/eb/vimo/${page}${addresses[page]}`;

const texts = {
  en: {
    policy: "Policy",
    coverage: "What your plan covers",
    history: "Your claims",
    card: "E-Health Card",
    inpatient: "Inpatient claim",
    inpatientText: "Tell us when you were in hospital. We ask the hospital for the bill.",
    from: "First day",
    to: "Last day",
    send: "Send",
    success: "We have your claim",
    successText: "We write to you within 7 business days.",
    done: "Done",
    webinar: "Sleep well, work well",
    webinarText: "Thursday at 7 p.m. A doctor explains what helps, and answers your questions.",
    enrol: "Enrol",
    enrolled: "You're enrolled",
    enrolledText: "The link comes by e-mail an hour before.",
    exercise: "Five minutes at your desk",
    steps: ["Roll your shoulders back ten times.", "Stand up, and reach for the ceiling.", "Look out of the window."],
    contact: "Your contact details",
    contactText: "Your employer tells us when they change. You can tell us yourself, too.",
    change: "Change contact details",
  },
  zh: {
    policy: "保單",
    coverage: "您的保障",
    history: "您的索償",
    card: "電子醫療卡",
    inpatient: "住院索償",
    inpatientText: "請填寫您的住院日期，我們會向醫院索取賬單。",
    from: "入院日期",
    to: "出院日期",
    send: "遞交",
    success: "我們已收到您的索償",
    successText: "我們會於7個工作天內以書面回覆。",
    done: "完成",
    webinar: "睡得好，工作更好",
    webinarText: "星期四晚上七時，由醫生分享改善睡眠的方法並解答疑問。",
    enrol: "報名",
    enrolled: "報名成功",
    enrolledText: "講座連結會於一小時前以電郵發送。",
    exercise: "桌前五分鐘",
    steps: ["雙肩向後轉動十次。", "站起來，雙手向上伸展。", "望向窗外遠處。"],
    contact: "聯絡資料",
    contactText: "如有更改，僱主會通知我們。您亦可自行更新。",
    change: "更改聯絡資料",
  },
};

type Content = ReturnType<typeof html>;
type T = (typeof texts)[Language];
interface PageRequest {
  language: Language;
  t: T;
  /** The part of the address before the page's name. */
  base: string;
  query: Record<string, string>;
  /** Returns undefined if the customer isn't a member of the policy. */
  policyOf(policyNumber?: string, certificateNumber?: string): Policy | undefined;
  sent: readonly Claim[];
  /** Returns true if the claim's missing document has arrived. */
  isComplete(claimId: string): boolean;
}
interface Page {
  title: string;
  content: Content;
  script?: string;
}

const card = ({ t, query }: PageRequest, number = query.policy_number) =>
  number ? html`<div class="card"><p>${t.policy}<br><b>${number}</b></p></div>` : html``;

const linkButton = (address: string, label: string) => html`<a class="button" href="${address}">${label}</a>`;

/** Functions that create the pages, by the page's name. `rest` has the parts of the path after the name. */
const pages: Record<string, (request: PageRequest, rest: readonly string[]) => Page | Promise<Page>> = {
  "check-coverage": (request, [number, certificate]) => ({
    title: request.t.coverage,
    content: html`${card(request, number)}${benefits(request.language, request.policyOf(number, certificate))}`,
  }),
  "claim-history": async (request) => {
    const { language, sent, isComplete, query } = request;
    const policy = request.policyOf(...(query.policy_number ?? "").split("-"));
    const claims = policy && (await claimHistory(language, policy, { sent, isComplete }));
    return {
      title: request.t.history,
      content: html`${card(request)}${claims ?? noClaims(language)}`,
      script: addReceiptScript,
    };
  },
  "e-health-card": (request) => {
    const policy = request.policyOf(...(request.query.policy_number ?? "").split("-"));
    const content = policy ? healthCards(request.language, policy) : card(request);
    return { title: request.t.card, content, script: appBridge + followLinksScript };
  },
  "inpatient-claim": (request, [step]) => {
    const { t, base } = request;
    if (step === "success") {
      const content = html`<p>${t.successText}</p><button type="button">${t.done}</button>`;
      return {
        title: t.success,
        content,
        // The app replaces the button's `onclick`, so this is a listener.
        script: `${appBridge} document.querySelector("button").addEventListener("click", () => post("NAV_CLOSE"));`,
      };
    }
    const day = (name: string, label: string) =>
      html`<label for="${name}">${label}</label><input id="${name}" type="date" required>`;
    return {
      title: t.inpatient,
      content: html`<p>${t.inpatientText}</p>${card(request)}
        <form action="${base}/inpatient-claim/success">
          ${day("from", t.from)}${day("to", t.to)}<button>${t.send}</button>
        </form>`,
    };
  },
  webinar: (request, [step]) => {
    const { t, base, query } = request;
    if (step === "confirmation") {
      const script = `${appBridge} post("WEBINAR_CONFIRMATION_LANDED");`;
      return { title: t.enrolled, content: html`<p>${t.enrolledText}</p>`, script };
    }
    const address = `${base}/webinar/confirmation?${new URLSearchParams(query)}`;
    return { title: t.webinar, content: html`<p>${t.webinarText}</p>${linkButton(address, t.enrol)}` };
  },
  exercise: ({ t }) => ({
    title: t.exercise,
    content: html`<ol>${t.steps.map((step) => html`<li>${step}</li>`)}</ol>`,
  }),
  contact: (request) => {
    const link = `vimo-customer-profile/profile-auth?${new URLSearchParams({ ...request.query, url: "policy-contact" })}`;
    return {
      title: request.t.contact,
      content: html`<p>${request.t.contactText}</p>${card(request)}
        <button type="button" data-link="${link}">${request.t.change}</button>`,
      script: appBridge + followLinksScript,
    };
  },
};

/** Returns undefined if there is no such page. `path` starts with the page's name, such as "e-health-card". */
export async function groupPolicyPage(
  language: Language,
  path: string,
  query: Record<string, string>,
  known: Pick<PageRequest, "policyOf" | "sent" | "isComplete">,
) {
  const [name = "", ...rest] = path.split("/").map(decodeURIComponent);
  if (!Object.hasOwn(pages, name)) return undefined;
  const request = { language, t: texts[language], base: `/${language}/duvir/eb/vimo`, query, ...known };
  const page = await pages[name]?.(request, rest);
  return page && insurerPage(language, page.title, html`<h1>${page.title}</h1>${page.content}`, page.script);
}
