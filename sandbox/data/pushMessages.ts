// Messages in the customers' push inboxes.
import type { Texts } from "./configuration";
import { chanTaiMan, hoSukYi, ngWaiKeung } from "./customers";
import type { FormName } from "./forms";
import { PHARMACY_CLAIM } from "./pastClaims";
import type { ServiceId } from "./services";

/**
 * The target of a message: a link of the app without its scheme, a service's page, or the chat with a question. A
 * message without a target only shows its text.
 */
export type MessageTarget = { link: string } | { service: ServiceId } | { question: Texts };

/** A task for the customer. Its reminder disappears when the insurer knows that it's done. */
export type ToDo = { claim: string } | { healthCards: string } | { form: FormName; subject: string; since?: number };

export interface Reminder {
  text: Texts;
  kind: string;
  daysLeft: number;
  toDo?: ToDo;
}

export interface PushMessage {
  id: string;
  /** The id of the customer who gets the message. */
  to: string;
  /**
   * The id of another customer who gets it by mistake: they use the recipient's old phone, and the service doesn't
   * know.
   */
  oldPhoneUser?: string;
  daysAgo: number;
  category?: "Claims" | "Policy / Account Services" | "News";
  subject: Texts;
  text: Texts;
  opens?: MessageTarget;
  isRead?: boolean;
  isDeleted?: boolean;
  /** Also shown on the home screen, where it opens the same page as the message. */
  reminder?: Reminder;
}

/** Returns a link to a service of a member's group policy. */
const groupPolicy = (service: "claimhistory" | "healthcard", number: string, certificate: string): MessageTarget => {
  const query = {
    policy_number: `${number}-${certificate}`,
    onlyPolicyNumber: number,
    certificate_number: certificate,
  };
  return {
    link: `vimo-eb-revamp/${service}?${new URLSearchParams({ ...query, dependentNo: "00", entity_code: "DOD" })}`,
  };
};

/** Opens the customer's contact details, after the PIN. */
export const contactDetails: MessageTarget = { link: "vimo-customer-profile/profile-auth?url=vimo-change-contact" };

const written: readonly PushMessage[] = [
  {
    id: "receipt-missing",
    to: chanTaiMan.jovId,
    // Some two hours ago, so that a new message comes first.
    daysAgo: 0.1,
    category: "Claims",
    subject: { en: "We need one more receipt", zh: "請補交收據" },
    text: {
      en: "Thank you for your claim. The pharmacy receipt is missing. Send it within ten days and we pay the claim at once.",
      zh: "感謝您提交索償。我們尚未收到藥房收據，請於十日內補交，以便盡快賠付。",
    },
    opens: groupPolicy("claimhistory", "EB012345", "0001"),
    reminder: {
      text: { en: "Send the missing receipt for your claim", zh: "請補交索償所需的收據" },
      kind: "Claim",
      daysLeft: 10,
      toDo: { claim: PHARMACY_CLAIM },
    },
  },
  {
    id: "claim-paid",
    to: chanTaiMan.jovId,
    daysAgo: 1,
    category: "Claims",
    subject: { en: "Your claim has been paid", zh: "您的索償已獲賠付" },
    text: {
      en: "HK$1,280 will be in your bank account within two working days.",
      zh: "HK$1,280將於兩個工作天內存入您的銀行戶口。",
    },
    opens: groupPolicy("claimhistory", "EB012345", "0001"),
  },
  {
    id: "renewal-due",
    to: chanTaiMan.jovId,
    daysAgo: 2,
    category: "Policy / Account Services",
    subject: { en: "It's time to renew your home insurance", zh: "您的家居保險即將到期" },
    text: {
      en: "Your policy ends in 30 days. Renew it now, and your home stays covered without a gap.",
      zh: "您的保單將於30日後到期。立即續保，保障不間斷。",
    },
    opens: { link: "vimo-gi/policyrenewal?policy_number=20241180HC&entityCode=GHK" },
    reminder: {
      text: { en: "Renew your home insurance", zh: "為您的家居保險續保" },
      kind: "Renewal",
      daysLeft: 28,
      toDo: { form: "renewal", subject: "20241180HC" },
    },
  },
  {
    id: "check-up",
    to: chanTaiMan.jovId,
    daysAgo: 6,
    category: "News",
    subject: { en: "Your yearly check-up is free", zh: "免費年度身體檢查" },
    text: {
      en: "Your medical plan pays for one check-up a year. Choose one of four centres.",
      zh: "您的醫療計劃包括每年一次身體檢查，四間體檢中心任您選擇。",
    },
    opens: { service: "healthcheck" },
    isRead: true,
    reminder: {
      text: { en: "Book your free check-up", zh: "預約免費身體檢查" },
      kind: "Health",
      daysLeft: 60,
      toDo: { form: "check-up", subject: "check-up" },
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
    opens: contactDetails,
    isRead: true,
    isDeleted: true,
    reminder: {
      text: { en: "Check your address", zh: "核對您的地址" },
      kind: "Account",
      daysLeft: 30,
      toDo: { form: "contact-details", subject: "" },
    },
  },
  {
    id: "welcome",
    to: chanTaiMan.jovId,
    daysAgo: 800,
    subject: { en: "Welcome to Vimo by JOV", zh: "歡迎來到 Vimo by JOV" },
    text: { en: "Good to have you here.", zh: "很高興與您同行。" },
  },
  {
    id: "ask-vimo",
    to: chanTaiMan.jovId,
    daysAgo: 4,
    subject: { en: "Which clinic is open on Sunday?", zh: "哪間診所星期日應診？" },
    text: { en: "Vimo knows. Just ask in the chat.", zh: "Vimo 知道答案，立即開啟對話查詢。" },
    opens: { question: { en: "Which clinics are open on Sunday?", zh: "哪些診所星期日應診？" } },
  },
  {
    id: "new-benefits",
    to: chanTaiMan.jovId,
    daysAgo: 7,
    category: "Policy / Account Services",
    subject: {
      en: "From the first of next month, your medical plan also covers physiotherapy, acupuncture and dietary advice",
      zh: "由下月一日起，您的醫療計劃將新增多項保障，包括物理治療、針灸治療及註冊營養師諮詢服務",
    },
    text: {
      en: [
        "Good news: your plan grows, and the premium stays as it is until you renew again.",
        "You can see a physiotherapist ten times a year, without a letter from your doctor. Acupuncture and dietary advice are covered five times each.",
        "Show your health card at the clinic, and you pay nothing there. With other clinics, keep the receipt and send us a claim within 90 days.",
        "All of this applies to your family, too, if they are on your plan.",
      ].join("\n\n"),
      zh: [
        "好消息：您的醫療計劃保障提升，而保費於下次續保前維持不變。",
        "您每年可接受十次物理治療，無須醫生轉介信。針灸治療及營養師諮詢則各有五次保障。",
        "於網絡診所出示醫療卡即可免找數。如到其他診所求診，請保留收據，並於90日內提交索償。",
        "受保於您計劃的家人亦可享有以上保障。",
      ].join("\n\n"),
    },
  },
  {
    id: "policy-documents",
    to: chanTaiMan.jovId,
    daysAgo: 12,
    category: "Policy / Account Services",
    subject: { en: "Your yearly statements are ready", zh: "您的週年結單已備妥" },
    text: { en: "You'll find them with your policies.", zh: "請於「我的保單」查閱。" },
    opens: { link: "vimo-home/mypolicy?id=mypolicy" },
    isRead: true,
  },
  {
    id: "nurse",
    to: chanTaiMan.jovId,
    daysAgo: 20,
    category: "News",
    subject: { en: "A nurse answers, day and night", zh: "護士熱線，日夜為您解答" },
    text: { en: "Read what she can help you with.", zh: "了解護士可為您提供的協助。" },
    opens: { service: "nursehotline" },
    isRead: true,
  },
  {
    id: "new-card",
    to: hoSukYi.jovId,
    daysAgo: 1,
    category: "Policy / Account Services",
    subject: { en: "Your family's health cards are ready", zh: "您家人的醫療卡已準備好" },
    text: {
      en: "They are in the app now. Show them at any clinic of our network in Macau.",
      zh: "醫療卡已存於應用程式內，可於澳門任何網絡診所使用。",
    },
    opens: groupPolicy("healthcard", "EB067890", "0042"),
    reminder: {
      text: { en: "Look at your family's new health cards", zh: "查看您家人的新醫療卡" },
      kind: "Health",
      daysLeft: 14,
      toDo: { healthCards: "EB067890-0042" },
    },
  },
  {
    id: "clinics-macau",
    to: hoSukYi.jovId,
    oldPhoneUser: chanTaiMan.jovId,
    daysAgo: 9,
    category: "News",
    subject: { en: "Three more clinics in Macau", zh: "澳門新增三間網絡診所" },
    opens: { link: "clinics" },
    text: { en: "Our network now has five clinics in Macau.", zh: "我們的澳門網絡診所已增至五間。" },
    isRead: true,
  },
];

type Content = Pick<PushMessage, "category" | "subject" | "text">;
const receipt = (number: number): Content => ({
  category: "Policy / Account Services",
  subject: { en: `We have received premium no. ${number}`, zh: `已收到第${number}期保費` },
  text: { en: "Thank you. Your cover goes on.", zh: "多謝您，保障繼續生效。" },
});
const tip = (number: number): Content => ({
  category: "News",
  subject: { en: `Health tip ${number}`, zh: `健康貼士${number}` },
  text: { en: "Half an hour of walking a day keeps your heart fit.", zh: "每日步行半小時，有助保持心臟健康。" },
});

/** One message a day for 500 days, to test a long inbox. */
const daily: readonly PushMessage[] = Array.from({ length: 500 }, (_, index) => ({
  id: `daily-${index + 1}`,
  to: ngWaiKeung.jovId,
  daysAgo: index,
  isRead: index >= 3,
  ...(index % 3 === 2 ? tip : receipt)(500 - index),
}));

export const pushMessages = [...written, ...daily];
