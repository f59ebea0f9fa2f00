// The customer's claims on a policy, with their results.
import { partition } from "es-toolkit/array/partition";
import { html, raw } from "hono/html";
import { consultationTypes } from "../data/claims";
import { type PastClaim, pastClaims } from "../data/pastClaims";
import type { Policy } from "../data/policy";
import { dayFromNow } from "../days";
import type { Claim } from "../routes/claims";
import { appBridge } from "./appBridge";
import type { Language } from "./pageLayout";

/**
 * The texts with an amount are functions because its place in the sentence differs between the
 * languages.
 */
const texts = {
  en: {
    none: "You have made no claims yet.",
    assessed: "We are assessing your claim.",
    photo: "Photo",
    bill: "Bill: ",
    paid: (amount: string) => `${amount} paid`,
    add: "Add the receipt",
    sending: "Sending …",
    // Serves twice: when the page is built after the receipt has arrived, and in the script right
    // after the upload. The customer reads the same sentence in both cases.
    received: (amount: string) => `We have the receipt. ${amount} arrive within five working days.`,
    failed: "The receipt didn't reach us. Please try again.",
    large: "This file is too large. Please choose one of at most 2 MB.",
  },
  zh: {
    none: "您尚未提出任何索償。",
    assessed: "我們正在處理您的索償。",
    photo: "相片",
    bill: "賬單：",
    paid: (amount: string) => `已賠付${amount}`,
    add: "補交收據",
    sending: "正在傳送…",
    received: (amount: string) => `已收到收據，${amount}將於五個工作天內存入您的戶口。`,
    failed: "未能傳送收據，請再試一次。",
    large: "檔案過大，請選擇不超過2 MB的檔案。",
  },
};

/**
 * Whole amounts have no decimals, others at least two: 1280 gives "HK$1,280", and 350.5 gives
 * "HK$350.50". Policies with company code "5" are in patacas.
 */
const money = (amount: number, { companyCode }: Policy) => {
  const minimumFractionDigits = Number.isInteger(amount) ? 0 : 2;
  return `${companyCode === "5" ? "MOP" : "HK$"}${amount.toLocaleString("en", { minimumFractionDigits })}`;
};

const style = `
  .photos { display: flex; flex-wrap: wrap; gap: 8px; margin-bottom: 16px }
  .photos img { width: 56px; height: 56px; border: 1px solid #e5e5e5; border-radius: 8px; object-fit: cover }
`;

type Content = ReturnType<typeof html>;

/**
 * What both kinds of claims are brought to before claimCard draws them. Past claims have no
 * photos.
 */
interface ShownClaim {
  visit: string;
  patient: string;
  date: string;
  bill: string;
  photos?: readonly Content[];
  outcome: Content;
}

const claimCard = (language: Language, { visit, patient, date, bill, photos = [], outcome }: ShownClaim) =>
  html`<div class="card">
    <p><b>${visit}</b><br>${patient}<br>${date}<br>${texts[language].bill}${bill}</p>
    ${photos.length > 0 ? html`<div class="photos">${photos}</div>` : ""}
    ${outcome}
  </div>`;

/** Shows a claim that the customer has sent with the app. */
async function sentClaim(language: Language, policy: Policy, { metadata, images }: Claim) {
  const t = texts[language];
  const { patientName, consultationType, consultationDate, receiptAmount } = metadata;
  // String() also takes an array with one entry, so ["GP"] matches "GP". A type that isn't in the
  // list leaves the visit empty.
  const type = consultationTypes.find(({ value }) => String(consultationType) === value);
  // Each photo is read by its own promise. Promise.all below waits for all of them and keeps their
  // order, so the numbers in the `alt` texts fit.
  const photos = images.map(async (image, index) => {
    // The photo becomes part of the page as a data URL, so it needs no address of its own.
    const data = Buffer.from(await image.arrayBuffer()).toString("base64");
    return html`<img src="data:image/jpeg;base64,${data}" alt="${t.photo} ${index + 1}">`;
  });
  // The date comes as eight digits and is only rearranged: "20261224" becomes "24/12/2026". Text
  // of another form stays as it is.
  return claimCard(language, {
    visit: type?.desc[language] ?? "",
    patient: String(patientName),
    date: String(consultationDate).replace(/^(\d{4})(\d\d)(\d\d)$/, "$3/$2/$1"),
    bill: money(Number(receiptAmount), policy),
    photos: await Promise.all(photos),
    outcome: html`<p>${t.assessed}</p>`,
  });
}

/**
 * A claim has one of three outcomes: paid if nothing was ever missing, received if the missing
 * document has arrived, and otherwise a request with a button. `isComplete` matters only for
 * claims with `missing`.
 */
function outcomeOf(language: Language, policy: Policy, { id, paid, missing, daysAgo }: PastClaim, isComplete: boolean) {
  const t = texts[language];
  const amount = money(paid, policy);
  if (!missing) return html`<p>${t.paid(amount)}</p>`;
  if (isComplete) return html`<p>${t.received(amount)}</p>`;
  // `data` has the format that the upload service expects.
  const { policyNumber, certificateNumber, dependentNumber } = policy;
  const data = {
    eRequestNumber: id,
    documentTitle: "Receipt",
    creationDate: dayFromNow(-daysAgo),
    policyNumber,
    certificateNumber,
    dependentNumber,
  };
  // addReceiptScript is the same for both languages, so the button carries the messages. html
  // escapes the quotes of the JSON in the attributes, and `dataset` gives them back unchanged.
  const { sending, failed, large } = t;
  const messages = JSON.stringify({ sending, failed, large, received: t.received(amount) });
  // The paragraph must stay directly before the button, because the script finds it as the
  // previous sibling and writes the progress into it. The role makes screen readers announce the
  // change.
  return html`<p role="status">${missing[language]}</p>
    <button type="button" data-claim="${JSON.stringify(data)}" data-messages="${messages}">${t.add}</button>`;
}

/**
 * The date is counted back from today, so the claim keeps its age whenever the page is opened.
 * dayFromNow puts the year first; the reversed parts give the day first, as in sentClaim.
 */
function pastClaim(language: Language, policy: Policy, claim: PastClaim, isComplete: boolean) {
  const { daysAgo, visit, bill } = claim;
  return claimCard(language, {
    visit: visit[language],
    patient: policy.insured?.[0]?.englishName ?? "",
    date: dayFromNow(-daysAgo).split("-").reverse().join("/"),
    bill: money(bill, policy),
    outcome: outcomeOf(language, policy, claim, isComplete),
  });
}

interface Known {
  /** The oldest claim comes first. */
  sent?: readonly Claim[];
  /** Returns true if the claim's missing document has arrived. */
  isComplete?(claimId: string): boolean;
}

/** Returns the list of claims: first those that lack a document, then the newest. Returns undefined without claims. */
export async function claimHistory(
  language: Language,
  policy: Policy,
  { sent = [], isComplete = () => false }: Known = {},
) {
  const earlier = pastClaims.get(policy.policyNumber) ?? [];
  if (sent.length + earlier.length === 0) return undefined;
  // Both groups keep the order of `pastClaims`, and nothing sorts them later, so that list has to
  // have its newest claim first. A claim whose document has arrived falls into `others`, back at
  // its old place.
  const [waiting, others] = partition(earlier, ({ id, missing }) => Boolean(missing) && !isComplete(id));
  const past = (list: readonly PastClaim[]) =>
    list.map((claim) => pastClaim(language, policy, claim, isComplete(claim.id)));
  // The results have the order of `sent`, oldest first. `reverse` below turns this new array round
  // and leaves the caller's list alone.
  const own = await Promise.all(sent.map((claim) => sentClaim(language, policy, claim)));
  // Sent claims stand above the settled past ones by position alone; no dates are compared.
  return html`<style>${raw(style)}</style>${past(waiting)}${own.reverse()}${past(others)}`;
}

/**
 * The text for the case in which claimHistory returns undefined.
 */
export const noClaims = (language: Language) => html`<p>${texts[language].none}</p>`;

/** Lets the customer add a missing receipt. The app opens the file picker, and uploads the chosen file. */
export const addReceiptScript = `
  ${appBridge}
  for (const button of document.querySelectorAll("[data-claim]")) {
    const messages = JSON.parse(button.dataset.messages);
    const status = button.previousElementSibling;
    button.addEventListener("click", () => post("SELECT_FILE", { maxFileSize: 2_000_000 }));
    onMessage(({ payload }) => {
      const { action, body } = payload ?? {};
      if (action === "@VIMO_JS/SELECT_FILE") {
        status.textContent = body.error ? messages.large : messages.sending;
        button.hidden = !body.error;
        const requestData = JSON.parse(button.dataset.claim);
        if (!body.error) post("UPLOAD_FILE", { ...body, featureName: "EB_PENDING_CLAIM", requestData });
      }
      if (action === "@VIMO_JS/UPLOAD_FILE") {
        status.textContent = body.error ? messages.failed : messages.received;
        button.hidden = !body.error;
      }
    });
  }
`;
