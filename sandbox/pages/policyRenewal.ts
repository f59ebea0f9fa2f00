// The end date of a policy and its next premium, with a form to renew it.
import { html } from "hono/html";
import type { Customer } from "../data/customers";
import type { Policy } from "../data/policy";
import { inDays, shownDay } from "../days";
import { pageForm } from "./pageForm";
import type { Language } from "./pageLayout";

const texts = {
  en: { until: "Valid until", premium: "Premium for the next year", renew: "Renew for" },
  zh: { until: "有效期至", premium: "來年保費", renew: "立即續保：" },
};

/** Returns "" if the policy doesn't end soon. */
export function policyRenewal(language: Language, policy: Policy, customer?: Customer) {
  const { policyNumber, renewal, hasSubmittedRenewalRequest } = policy;
  if (!renewal) return "";
  const t = texts[language];
  const premium = `HK$${renewal.premium.toLocaleString("en")}`;
  const send = { en: `${texts.en.renew} ${premium}`, zh: `${texts.zh.renew}${premium}` };
  const answers = hasSubmittedRenewalRequest === "Y" ? {} : undefined;
  return html`
    <dl class="rows">
      <div>
        <dt>${t.until}</dt>
        <dd>${shownDay(inDays(renewal.daysLeft), language)}</dd>
      </div>
      <div><dt>${t.premium}</dt><dd>${premium}</dd></div>
    </dl>
    ${pageForm(language, { name: "renewal", subject: policyNumber, send, customer, answers })}`;
}
