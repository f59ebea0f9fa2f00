// The customer's claims on a policy, and what has become of them.
import { html } from "hono/html";
import { type PastClaim, pastClaims } from "../data/pastClaims";
import type { Policy } from "../data/policy";
import { appBridge } from "./appBridge";
import type { Language } from "./insurerPage";

const texts = {
  en: {
    none: "You have made no claims yet.",
    bill: "Bill: ",
    paid: (amount: string) => `${amount} paid`,
    add: "Add the receipt",
    sending: "Sending …",
    received: (amount: string) => `We have the receipt. ${amount} arrive within five working days.`,
    failed: "The receipt didn't reach us. Please try again.",
    large: "This file is too large. Please choose one of at most 2 MB.",
  },
  zh: {
    none: "您尚未提出任何索償。",
    bill: "賬單：",
    paid: (amount: string) => `已賠付${amount}`,
    add: "補交收據",
    sending: "正在傳送…",
    received: (amount: string) => `已收到收據，${amount}將於五個工作天內存入您的戶口。`,
    failed: "未能傳送收據，請再試一次。",
    large: "檔案過大，請選擇不超過2 MB的檔案。",
  },
};

const DAY_MS = 24 * 60 * 60 * 1000;
const money = (amount: number) => `HK$${amount.toLocaleString("en")}`;

function outcome(language: Language, policy: Policy, { id, paid, missing, daysAgo }: PastClaim, isComplete: boolean) {
  const t = texts[language];
  if (!missing) return html`<p>${t.paid(money(paid))}</p>`;
  if (isComplete) return html`<p>${t.received(money(paid))}</p>`;
  // As the upload service wants it.
  const { policyNumber, certificateNumber, dependentNumber } = policy;
  const creationDate = new Date(Date.now() - daysAgo * DAY_MS).toISOString().slice(0, 10);
  const data = {
    eRequestNumber: id,
    documentTitle: "Receipt",
    creationDate,
    policyNumber,
    certificateNumber,
    dependentNumber,
  };
  const { sending, failed, large } = t;
  const said = JSON.stringify({ sending, failed, large, received: t.received(money(paid)) });
  return html`<p role="status">${missing[language]}</p>
    <button type="button" data-claim="${JSON.stringify(data)}" data-said="${said}">${t.add}</button>`;
}

/** `isComplete` says whether the paper that was missing has arrived. */
export function claimHistory(language: Language, policy: Policy, isComplete: (claimId: string) => boolean) {
  const t = texts[language];
  const claims = pastClaims.get(policy.policyNumber) ?? [];
  return claims.map((claim) => {
    const { id, daysAgo, visit, bill } = claim;
    const date = new Date(Date.now() - daysAgo * DAY_MS).toLocaleDateString("en-GB");
    return html`<div class="card">
      <p><b>${visit[language]}</b><br>${date}<br>${t.bill}${money(bill)}</p>
      ${outcome(language, policy, claim, isComplete(id))}
    </div>`;
  });
}

export const noClaims = (language: Language) => html`<p>${texts[language].none}</p>`;

/** The app lets the customer choose the file, and sends it. */
export const addReceiptScript = `
  ${appBridge}
  for (const button of document.querySelectorAll("[data-claim]")) {
    const said = JSON.parse(button.dataset.said);
    const status = button.previousElementSibling;
    button.addEventListener("click", () => post("SELECT_FILE", { maxFileSize: 2_000_000 }));
    onMessage(({ payload }) => {
      const { action, body } = payload ?? {};
      if (action === "@VIMO_JS/SELECT_FILE") {
        status.textContent = body.error ? said.large : said.sending;
        button.hidden = !body.error;
        const requestData = JSON.parse(button.dataset.claim);
        if (!body.error) post("UPLOAD_FILE", { ...body, featureName: "EB_PENDING_CLAIM", requestData });
      }
      if (action === "@VIMO_JS/UPLOAD_FILE") {
        status.textContent = body.error ? said.failed : said.received;
        button.hidden = !body.error;
      }
    });
  }
`;
