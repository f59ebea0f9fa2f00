// Web pages that the My Profile tab and the settings open.
import { phones } from "./phones";
import type { SitePage } from "./sitePage";

export const profilePages: ReadonlyMap<string, SitePage> = new Map<string, SitePage>([
  [
    "delete-account",
    {
      title: { en: "Delete your account", zh: "刪除賬戶" },
      text: { en: "You can't log in any more, here and on our web site.", zh: "您將無法再登入本應用程式及網站。" },
      points: [
        { en: "Your policies stay in force.", zh: "您的保單仍然有效。" },
        { en: "We keep writing to you by post.", zh: "我們會繼續以郵寄方式與您聯絡。" },
        { en: "You can register again at any time.", zh: "您可隨時重新註冊。" },
      ],
      form: "delete-account",
    },
  ],
  [
    "insured-access",
    {
      title: { en: "Access for insured persons", zh: "受保人查閱權限" },
      text: {
        en: "The people whom your policies insure can see their own cover in the app. You decide for whom.",
        zh: "您保單的受保人可於應用程式查閱其保障，並由您決定誰可查閱。",
      },
      points: [
        { en: "They see what is covered, and how to claim.", zh: "受保人可查閱保障範圍及索償方法。" },
        { en: "Premiums and your other policies stay private.", zh: "保費及您的其他保單會保密。" },
      ],
      form: "insured-access",
    },
  ],
  [
    "scams",
    {
      title: { en: "Anti-Scam Tips", zh: "防詐騙貼士" },
      text: {
        en: "We never ask for your password or your PIN, by phone, message or e-mail.",
        zh: "我們絕不會透過電話、短訊或電郵索取您的密碼或編碼。",
      },
      points: [
        {
          en: "Hang up when a caller asks for them, even if they know your name and your policy.",
          zh: "如來電者索取密碼，即使知道您的姓名及保單，亦請立即掛線。",
        },
        {
          en: "Open our pages in this app, not from a link in a message.",
          zh: "請於本應用程式開啟我們的網頁，切勿點擊訊息內的連結。",
        },
        {
          en: "Call us before you pay anybody who claims to be from JOV.",
          zh: "如有人自稱JOV職員要求付款，請先致電我們核實。",
        },
      ],
      buttons: [
        {
          label: { en: `Call ${phones.service.number}`, zh: `致電${phones.service.number}` },
          to: phones.service.link,
        },
      ],
    },
  ],
  [
    "preferences",
    {
      title: { en: "Communication preferences", zh: "通訊偏好" },
      text: { en: "Choose how we reach you.", zh: "選擇您希望收取資訊的方式。" },
      form: "preferences",
    },
  ],
  [
    "news",
    {
      title: { en: "News by e-mail", zh: "訂閱電郵資訊" },
      text: { en: "One e-mail a month, on the first Monday.", zh: "逢每月首個星期一發出。" },
      points: [
        { en: "Health tips from our doctors", zh: "醫生健康貼士" },
        { en: "Offers for members", zh: "會員優惠" },
        { en: "Dates of our webinars", zh: "網上講座日期" },
      ],
      form: "news",
    },
  ],
  [
    "feedback",
    {
      title: { en: "Tell us what you think", zh: "提供意見" },
      text: {
        en: "What do you like about this app, and what do you miss?",
        zh: "您喜歡本應用程式的甚麼功能？又有甚麼需要改善？",
      },
      form: "feedback",
    },
  ],
]);
