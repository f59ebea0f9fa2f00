import type { Texts } from "../configuration";
import { pageLink } from "./pageLink";
import { tabs } from "./tabs";

/** These keys are also in the app's code, so they can't be changed here alone. */
const CHANGE_CONTACT = "vimo-change-contact";
const RESET_PASSWORD = "vimo-customer-profile-resetusenameorpassword";

const labels = {
  changeContact: { en: "Change contact details", zh: "更改聯絡資料" },
  password: { en: "Change password", zh: "更改密碼" },
  news: { en: "News by e-mail", zh: "訂閱電郵資訊" },
  account: { en: "My account", zh: "我的賬戶" },
  preferences: { en: "Communication preferences", zh: "通訊偏好" },
  support: { en: "Support", zh: "支援" },
  insuredAccess: { en: "Insured access", zh: "受保人權限" },
  settings: { en: "Settings", zh: "設定" },
  feedback: { en: "Feedback", zh: "提供意見" },
} satisfies Record<string, Texts>;

const ownLink = (pathname: string, query = {}) => ({ host: "vimo-customer-profile", pathname, query });

export function customerProfileSettings(origin: string) {
  const page = (name: string, label: Texts | string, about = "") =>
    pageLink(origin, `customerprofile/${name}?customer=\${jovId}${about}`, label);
  /** Returns a link to a page about one policy. The app fills in the policy. */
  const policyPage = (name: string, label: Texts | string) =>
    page(name, label, "&policy_number=${policyNumber}&info=${info}");
  const card = (id: keyof typeof labels, rank: string, picture: string, deepLink: object) => ({
    id,
    rank,
    icon: `images/${picture}.png`,
    label: labels[id],
    deepLink,
  });
  const button = (id: keyof typeof labels, rank: string, picture: string, deepLink: object) => ({
    ...card(id, rank, `cic_${picture}`, deepLink),
    iconActive: `images/cic_active_${picture}.png`,
  });
  return {
    ...tabs("home"),
    customerProfileApi: { customerProfileApi: `${origin}/api/customer-profile` },
    profileFeatures: [
      // Deliberately out of order: the app sorts them by `rank`.
      card("account", "10", "e-health-card", pageLink(origin, "account", labels.account)),
      card("changeContact", "1", "cic_changed_contact", ownLink("/profile-auth", { url: CHANGE_CONTACT })),
      card("password", "2", "cic_reset_username_password", ownLink("/reset-username-or-password")),
      card("news", "9", "cic_subscribe_latest_news", page("news", labels.news)),
    ],
    settingFeatures: [
      button("preferences", "1", "communication_preference", page("preferences", labels.preferences)),
      button("support", "2", "support", { host: "system", pathname: "/supportScreen" }),
      button("insuredAccess", "3", "insured_access", ownLink("/insured-access")),
      button("settings", "4", "settings", { host: "vimo-profile", pathname: "/profile" }),
      button("feedback", "10", "feedback", page("feedback", labels.feedback)),
    ],
    profileLabels: {
      logoutButton: { en: "Log out", zh: "登出" },
      welcomeGuest: { en: "Welcome", zh: "歡迎" },
      lastUpdated: { en: "Last updated on ${lastUpdatedDate}", zh: "最後更新日期：${lastUpdatedDate}" },
    },
    authRedirect: {
      [CHANGE_CONTACT]: page("changecontact", labels.changeContact),
      [RESET_PASSWORD]: page("resetlogin", labels.password),
      // Opened from a policy's page.
      "policy-contact": policyPage("changecontact", "${label}"),
    },
    insuredAccessDeeplink: page("insured-access", labels.insuredAccess),
    renewalUpdateDeeplink: policyPage("renewalupdate", { en: "Update my details", zh: "更新我的資料" }),
    reloginDialogDeepLink: "vimo-customer-profile/relogin-dialog",
    profileModal: {
      logoutPopupTitle: { en: "Please log in again", zh: "請重新登入" },
      logoutPopupText: {
        en: "Your password has changed, so this phone needs the new one.",
        zh: "您的密碼已更改，請以新密碼重新登入。",
      },
      logoutPopupBtn: { en: "Log in again", zh: "重新登入" },
    },
  };
}
