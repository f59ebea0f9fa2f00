// Messages that people can have sent to the phone, by their names beside it.
import type { PushMessage } from "./pushMessages";

interface Occasion extends Pick<PushMessage, "category" | "subject" | "text" | "opens" | "reminder"> {
  /** Goes to somebody who doesn't use this phone. */
  isForAnother?: boolean;
  /** The survey that a tap on the banner shows. */
  target?: string;
}

export const occasions: Record<string, Occasion> = {
  "A claim's result": {
    category: "Claims",
    subject: { en: "Your claim has been approved", zh: "您的索償已獲批核" },
    text: {
      en: "HK$ 640 are on their way to your bank account.\nThe doctor's bill of HK$ 800 is covered up to 80 %.",
      zh: "港幣640元將存入您的銀行戶口。\n醫生費用港幣800元，可獲八成賠償。",
    },
  },
  "A reminder": {
    category: "Policy / Account Services",
    subject: { en: "Your premium is due soon", zh: "保費即將到期" },
    text: { en: "Pay it within two weeks, and your cover goes on.", zh: "請於兩星期內繳付，以維持保障。" },
    reminder: {
      text: { en: "Pay your premium", zh: "請繳付保費" },
      kind: "Renewal",
      daysLeft: 14,
      service: "policyrenewal",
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
