// Push messages that the panel beside the phone can send. The keys are the labels there.
import { contactDetails, type PushMessage } from "./pushMessages";

interface SampleMessage extends Pick<PushMessage, "category" | "subject" | "text" | "opens" | "reminder"> {
  /** Sent to another customer, so this phone must not show it. */
  isForAnother?: boolean;
  /** The id of the survey that opens when the customer presses the notification. */
  target?: string;
}

export const samplePushMessages: Record<string, SampleMessage> = {
  "A claim's result": {
    category: "Claims",
    subject: { en: "Your claim has been approved", zh: "您的索償已獲批核" },
    text: {
      en: "HK$640 is on its way to your bank account.\nYour plan pays 80% of the doctor's bill of HK$800.",
      zh: "HK$640將存入您的銀行戶口。\n醫生費用HK$800，可獲八成賠償。",
    },
  },
  "A reminder": {
    category: "Policy / Account Services",
    subject: { en: "Is your phone number still right?", zh: "您的電話號碼是否正確？" },
    text: { en: "We tried to call you about a policy.", zh: "我們曾致電聯絡您處理保單事宜。" },
    opens: contactDetails,
    reminder: {
      text: { en: "Check your phone number", zh: "核對您的電話號碼" },
      kind: "Account",
      daysLeft: 14,
      toDo: { form: "contact-details", subject: "" },
    },
  },
  "A survey": {
    category: "News",
    subject: { en: "How do you like the app?", zh: "您喜歡這個應用程式嗎？" },
    text: { en: "One question, five seconds.", zh: "一條問題，只需五秒。" },
    target: "SI_push",
  },
  "One for another customer": {
    isForAnother: true,
    category: "Claims",
    subject: { en: "Your claim needs a signature", zh: "您的索償尚欠簽署" },
    text: { en: "Open the claim and sign it.", zh: "請開啟索償申請並簽署。" },
  },
};
