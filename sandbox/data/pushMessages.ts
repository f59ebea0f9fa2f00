// What the push service has sent to the customers, and keeps in their inboxes.
import type { Texts } from "./configuration";
import { chanTaiMan, hoSukYi } from "./customers";
import { type ServiceId, serviceLabel } from "./services";

interface PushMessage {
  id: string;
  /** The customer's id. */
  to: string;
  /** Whose phone was his before, which the service hasn't noticed. */
  alsoOn?: string;
  daysAgo: number;
  category?: "Claims" | "Policy / Account Services" | "News";
  subject: Texts;
  text: Texts;
  isRead?: boolean;
  isDeleted?: boolean;
  /** The home screen reminds the customer of it, too, and leads to the service. */
  reminder?: { text: Texts; kind: string; daysLeft: number; service?: ServiceId };
}

interface Contact {
  contactKey?: string;
  attributes?: { Language?: string };
}

const DAY_MS = 24 * 60 * 60 * 1000;

const messages: readonly PushMessage[] = [
  {
    id: "receipt-missing",
    to: chanTaiMan.jovId,
    daysAgo: 0,
    category: "Claims",
    subject: { en: "We need one more receipt", zh: "請補交收據" },
    text: {
      en: "Thank you for your claim. The receipt of the pharmacy is missing. Send it within ten days and we pay the claim at once.",
      zh: "感謝您提交索償。我們尚欠藥房收據，請於十日內補交，以便盡快賠付。",
    },
    reminder: {
      text: { en: "Send the missing receipt for your claim", zh: "請補交索償所需的收據" },
      kind: "Claim",
      daysLeft: 10,
      service: "claimsubmit",
    },
  },
  {
    id: "claim-paid",
    to: chanTaiMan.jovId,
    daysAgo: 1,
    category: "Claims",
    subject: { en: "Your claim has been paid", zh: "您的索償已獲賠付" },
    text: {
      en: "HK$ 1,280 are on their way to your bank account. They arrive within two working days.",
      zh: "港幣 1,280 元將於兩個工作天內存入您的銀行帳戶。",
    },
  },
  {
    id: "renewal-due",
    to: chanTaiMan.jovId,
    daysAgo: 2,
    category: "Policy / Account Services",
    subject: { en: "It's time to renew your home insurance", zh: "您的家居保險即將到期" },
    text: {
      en: "Your policy ends in 30 days. Renew it now, and your home stays covered without a gap.",
      zh: "您的保單將於 30 日後到期。立即續保，家居保障不間斷。",
    },
    reminder: {
      text: { en: "Renew your home insurance", zh: "為您的家居保險續保" },
      kind: "Renewal",
      daysLeft: 28,
      service: "policyrenewal",
    },
  },
  {
    id: "check-up",
    to: chanTaiMan.jovId,
    daysAgo: 6,
    category: "News",
    subject: { en: "Your yearly check-up is free", zh: "免費年度身體檢查" },
    text: {
      en: "Your medical plan pays for one check-up a year. Choose one of twelve centres.",
      zh: "您的醫療計劃包括每年一次身體檢查，十二間體檢中心任您選擇。",
    },
    isRead: true,
    reminder: {
      text: { en: "Book your free check-up", zh: "預約免費身體檢查" },
      kind: "Health",
      daysLeft: 60,
      service: "healthcheck",
    },
  },
  {
    id: "flu-jab",
    to: chanTaiMan.jovId,
    daysAgo: 40,
    category: "News",
    subject: { en: "Free flu jabs until the end of the month", zh: "本月底前免費接種流感疫苗" },
    text: { en: "Show your health card at any clinic of our network.", zh: "於任何網絡診所出示醫療卡即可接種。" },
    isRead: true,
    reminder: {
      text: { en: "Get your free flu jab", zh: "免費接種流感疫苗" },
      kind: "Health",
      daysLeft: -10,
    },
  },
  {
    id: "old-address",
    to: chanTaiMan.jovId,
    daysAgo: 3,
    category: "Policy / Account Services",
    subject: { en: "Is your address still right?", zh: "您的地址是否正確？" },
    text: { en: "A letter to you came back to us.", zh: "寄給您的信件已被退回。" },
    isRead: true,
    isDeleted: true,
    reminder: { text: { en: "Check your address", zh: "核對您的地址" }, kind: "Account", daysLeft: 30 },
  },
  {
    id: "welcome",
    to: chanTaiMan.jovId,
    daysAgo: 800,
    subject: { en: "Welcome to Vimo by JOV", zh: "歡迎來到 Vimo by JOV" },
    text: { en: "Good to have you here.", zh: "很高興與您同行。" },
  },
  {
    id: "new-card",
    to: hoSukYi.jovId,
    daysAgo: 1,
    category: "Policy / Account Services",
    subject: { en: "Your family's health cards are ready", zh: "您家人的醫療卡已準備好" },
    text: {
      en: "All four cards are in the app now. Show them at any clinic of our network in Macau.",
      zh: "四張醫療卡已存於應用程式內，可於澳門任何網絡診所使用。",
    },
    reminder: {
      text: { en: "Look at your family's new health cards", zh: "查看您家人的新醫療卡" },
      kind: "Health",
      daysLeft: 14,
      service: "mycards",
    },
  },
  {
    id: "clinics-macau",
    to: hoSukYi.jovId,
    alsoOn: chanTaiMan.jovId,
    daysAgo: 9,
    category: "News",
    subject: { en: "Three more clinics in Macau", zh: "澳門新增三間網絡診所" },
    text: { en: "Our network now has 41 clinics in Macau.", zh: "我們的澳門網絡診所已增至 41 間。" },
    isRead: true,
  },
];

const dayFromNow = (days: number) => new Date(Date.now() + days * DAY_MS);

/** The app's own link to the page about a service. */
function linkTo(service: ServiceId, language: keyof Texts, origin: string): string {
  const url = `${origin}/web/${language}/services/${service}`;
  return `vivuzizersit://vimo-webview?${new URLSearchParams({ url, label: serviceLabel(service)[language] })}`;
}

function deliver(message: PushMessage, language: keyof Texts, origin: string) {
  const { reminder } = message;
  const fields = {
    JOVId: message.to,
    Category: message.category ?? "",
    Message: message.text[language],
    ...(reminder && {
      messageType: "InboxReminder",
      messageExpDate: dayFromNow(reminder.daysLeft).toISOString().slice(0, 10),
      messageShortDes: reminder.text[language],
      reminderLink: reminder.service ? linkTo(reminder.service, language, origin) : "",
      reminderCategory: reminder.kind,
    }),
  };
  return {
    id: message.id,
    subject: message.subject[language],
    sendDateUtc: dayFromNow(-message.daysAgo).toISOString(),
    read: message.isRead ? 1 : 0,
    deleted: message.isDeleted ? 1 : 0,
    keys: Object.entries(fields).map(([key, value]) => ({ key, value })),
  };
}

/** The messages of a contact, in the language that he has chosen. */
export function inboxOf({ contactKey = "", attributes }: Contact, origin: string) {
  const language = attributes?.Language === "TC" ? "zh" : "en";
  return messages
    .filter(({ to, alsoOn }) => [to, alsoOn].includes(contactKey))
    .map((message) => deliver(message, language, origin));
}
