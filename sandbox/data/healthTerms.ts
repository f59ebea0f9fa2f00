// A long text, as terms are.
import type { Texts } from "./configuration";

const parts: [head: Texts, text: Texts][] = [
  [
    { en: "1. Who serves you", zh: "1. 服務提供者" },
    {
      en: "Doctors, clinics and coaches are partners of JOV. They answer for their advice themselves.",
      zh: "醫生、診所及教練均為 JOV 的合作夥伴，並對其提供的意見自行負責。",
    },
  ],
  [
    { en: "2. What we share", zh: "2. 資料分享" },
    {
      en: "A partner learns your name, your date of birth, your phone number and what your plan covers. He learns nothing of your claims, and deletes your data two years after your last visit.",
      zh: "合作夥伴會獲悉您的姓名、出生日期、電話號碼及計劃保障範圍，但不會獲悉您的索償紀錄，並會於您最後一次使用服務後兩年刪除有關資料。",
    },
  ],
  [
    { en: "3. What it costs", zh: "3. 收費" },
    {
      en: "Your plan pays up to HK$800 a visit. Medicine above HK$300 and visits marked “$” are yours to pay, and you are told before.",
      zh: "計劃每次診症最多賠償 HK$800。超過 HK$300 的藥費及標示「$」的診症須自行支付，我們會事先通知您。",
    },
  ],
  [
    { en: "4. When you can't come", zh: "4. 取消預約" },
    {
      en: "Cancel up to four hours before. Whoever doesn't come twice waits thirty days for the next appointment.",
      zh: "請於預約時間四小時前取消。如兩次缺席，須於三十日後方可再次預約。",
    },
  ],
  [
    { en: "5. Complaints", zh: "5. 投訴" },
    {
      en: "Write to care@jov.example within 60 days. We answer within ten working days, and an independent panel decides where we can't agree.",
      zh: "請於60日內電郵至 care@jov.example。我們會於十個工作天內回覆；如未能達成共識，將交由獨立小組裁決。",
    },
  ],
];

const textIn = (language: keyof Texts) =>
  parts.map(([head, text]) => `<p><b>${head[language]}</b><br>${text[language]}</p>`).join("");

export const healthTerms: Texts = { en: textIn("en"), zh: textIn("zh") };
