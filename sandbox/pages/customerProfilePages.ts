// Pages on which customers change their details or their password.
import { html } from "hono/html";
import type { Texts } from "../data/configuration";
import type { Customer } from "../data/customers";
import { appBridge } from "./appBridge";
import { pageForm, pageFormScript, sendOnceScript } from "./pageForm";
import { insurerPage, type Language } from "./pageLayout";

/**
 * Serves two kinds of pages, chosen by the ID in `customerProfilePage`: a form for contact details
 * and a form for a new password. Both send their form to the server first and tell the app about
 * it only after a success, by opening addresses that start with "vimo-customer-profile". The
 * details page reports which fields have changed, while the password page lets the customer choose
 * how to log out.
 */
const texts = {
  en: {
    policy: "Policy",
    plan: "Plan",
    save: "Save",
    password: "New password",
    changed: "Your password has been changed. Please log in with it from now on.",
    failed: "This didn't reach us. Please try again.",
    ask: "Log in again",
    leave: "Log out now",
  },
  zh: {
    policy: "保單",
    plan: "計劃",
    save: "儲存",
    password: "新密碼",
    changed: "您的密碼已更改，請使用新密碼登入。",
    failed: "未能提交，請再試一次。",
    ask: "重新登入",
    leave: "立即登出",
  },
};

/**
 * The keys are the page IDs that `detailsPage` accepts. `satisfies` checks the texts but keeps the
 * exact keys for `keyof`. A new key also needs a case in `customerProfilePage`, or its page can't
 * be reached.
 */
const detailsTitles = {
  changecontact: { en: "Your contact details", zh: "您的聯絡資料" },
  renewalupdate: { en: "Update my details", zh: "更新我的資料" },
} satisfies Record<string, Texts>;

/**
 * Tells the app what has changed. The app then closes the page, so the script waits for 2 s: the customer can read the
 * confirmation first.
 */
const detailsScript = `
  ${appBridge}
  const form = document.querySelector("form");
  const changed = () =>
    [...form.elements].flatMap(({ name, value, defaultValue }) => (name && value !== defaultValue ? [name] : []));
  form.addEventListener("sent", () =>
    setTimeout(goTo, 2000, "vimo-customer-profile/renew-success-callback?changeContactType=" + changed().join("-")));
  ${pageFormScript}
`;

/** `about` has the query of the page's address. It may name a policy. */
function detailsPage(
  language: Language,
  id: keyof typeof detailsTitles,
  about: Record<string, string>,
  customer?: Customer,
) {
  const t = texts[language];
  const title = detailsTitles[id][language];
  const known = customer?.profile;
  // Only the first email address and mobile number are offered for editing. An empty list gives
  // "", and without a customer there are no values at all.
  const chosen = known && { email: known.email[0] ?? "", mobile: known.mobileNo[0] ?? "", address: known.address };
  // Skips the whole line if its value is missing or empty, so a policy can be shown without its
  // plan.
  const line = (label: string, value: string | undefined) => value && html`<p>${label}<br><b>${value}</b></p>`;
  // The card depends on the policy number: a plan in the query isn't shown without one.
  const content = html`
    <h1>${title}</h1>
    ${about.policy_number && html`<div class="card">${line(t.policy, about.policy_number)}${line(t.plan, about.info)}</div>`}
    ${pageForm(language, { name: "contact-details", customer, chosen })}`;
  // The script compares each field with the value it was rendered with. If the fields `email` and
  // `mobile` differ, the app gets "changeContactType=email-mobile".
  return insurerPage(language, title, content, detailsScript);
}

const passwordTitle = { en: "Change your password", zh: "更改密碼" };

/**
 * Sets the app's logout flag as soon as the password is changed, before the customer makes a
 * choice. The buttons appear after that, and each one adds its value to the address: an empty
 * value opens plain "check-force-logout", the other adds "?isNoAlert=true". After a failure the
 * script stops early, so the flag isn't set and the form stays.
 */
const passwordScript = `
  ${appBridge}
  ${sendOnceScript}
  const form = document.querySelector("form");
  form.addEventListener("submit", async (event) => {
    event.preventDefault();
    const reply = await sendOnce(form, { body: new FormData(form) });
    if (!reply?.ok) return;
    goTo("vimo-customer-profile/update-force-logout-flag?isForceLogout=true");
    form.hidden = true;
    document.querySelector("#changed").hidden = false;
  });
  for (const button of document.querySelectorAll("#changed button"))
    button.addEventListener("click", () => goTo("vimo-customer-profile/check-force-logout" + button.value));
`;

function passwordPage(language: Language) {
  const t = texts[language];
  const title = passwordTitle[language];
  // The browser checks `minlength` before the submit event, so the script doesn't run for a
  // password that is typed with fewer than 8 characters. The values of the last two buttons are
  // parts of an address, not texts.
  const content = html`
    <h1>${title}</h1>
    <form>
      <label for="password">${t.password}</label>
      <input id="password" name="password" type="password" autocomplete="new-password" minlength="8" required>
      <p class="error" role="alert" hidden>${t.failed}</p>
      <button>${t.save}</button>
    </form>
    <div id="changed" hidden>
      <p>${t.changed}</p>
      <button type="button" value="">${t.ask}</button>
      <button type="button" class="plain" value="?isNoAlert=true">${t.leave}</button>
    </div>`;
  return insurerPage(language, title, content, passwordScript);
}

/** Returns undefined for pages in `profilePages`, and for unknown ones. */
export function customerProfilePage(
  language: Language,
  id: string,
  query: Record<string, string>,
  customer?: Customer,
) {
  // Comparing with the literal IDs narrows `id` to the type that `detailsPage` needs.
  if (id === "changecontact" || id === "renewalupdate") return detailsPage(language, id, query, customer);
  return id === "resetlogin" ? passwordPage(language) : undefined;
}
