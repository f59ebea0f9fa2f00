// Long terms that fill several screens.
import type { Texts } from "./configuration";

const parts: [head: Texts, text: Texts][] = [
  [
    { en: "1. Who serves you", zh: "1. 服務提供者" },
    {
      en: "Doctors, clinics and coaches are partners of JOV. They are responsible for their own advice.",
      zh: "醫生、診所及教練均為 JOV 的合作夥伴，並對其提供的意見自行負責。",
    },
  ],
  [
    { en: "2. What we share", zh: "2. 資料分享" },
    {
      en: "A partner learns your name, your date of birth, your phone number and what your plan covers. Partners learn nothing of your claims, and delete your data two years after your last visit.",
      zh: "合作夥伴會獲悉您的姓名、出生日期、電話號碼及計劃保障範圍，但不會獲悉您的索償紀錄，並會於您最後一次使用服務後兩年刪除有關資料。",
    },
  ],
  [
    { en: "3. What it costs", zh: "3. 收費" },
    {
      en: "Your plan pays up to HK$800 a visit. Medicine above HK$300 and visits marked “$” are yours to pay, and we tell you beforehand.",
      zh: "計劃每次診症最多賠償HK$800。超過HK$300的藥費及標示「$」的診症須自行支付，我們會事先通知您。",
    },
  ],
  [
    { en: "4. When you can't come", zh: "4. 取消預約" },
    {
      en: "Cancel up to four hours before. After two missed appointments you can book again thirty days later.",
      zh: "請於預約時間四小時前取消。如兩次缺席，須於三十日後方可再次預約。",
    },
  ],
  [
    { en: "5. Talking by video", zh: "5. 視像診症" },
    {
      en: "A doctor who sees you by video decides whether that's enough. If you are asked to come to the clinic, this second visit costs nothing extra. Sit where nobody overhears you, and keep your identity card at hand: doctors in Hong Kong have to know whom they treat. Neither of you records the conversation.",
      zh: "視像診症是否足夠，由醫生判斷。如醫生請您到診所覆診，該次診症不另收費。請在不會被人聽到的地方進行視像診症，並準備身份證明文件，因為香港的醫生必須確認求診者的身份。雙方均不會錄影或錄音。",
    },
  ],
  [
    { en: "6. Medicine", zh: "6. 藥物" },
    {
      en: "Medicine comes to your door within four hours on working days, and the next morning otherwise. An adult has to sign for it. Medicine that was delivered can't be returned. Tell the doctor what else you take, and whether you are pregnant or allergic to anything: your plan doesn't show it.",
      zh: "藥物於工作天四小時內送達，其他日子則於翌日早上送達，並須由成年人簽收。已送達的藥物不設退換。請告知醫生您正在服用的其他藥物，以及您是否懷孕或對任何藥物敏感，因為您的計劃不會顯示這些資料。",
    },
  ],
  [
    { en: "7. Your family", zh: "7. 您的家人" },
    {
      en: "Your husband, your wife and your children use the services as you do, as long as your plan names them. Those under eighteen come with a parent. From the age of eighteen your children get their own results, and you see them only if they share them with you.",
      zh: "您的配偶及子女只要列於您的計劃內，即可同樣使用服務。未滿十八歲者須由父母陪同。子女年滿十八歲後，報告會直接交予本人，經其同意方會與您分享。",
    },
  ],
  [
    { en: "8. Coaches and programmes", zh: "8. 教練及計劃" },
    {
      en: "Coaches help you to sleep, eat and move better. They aren't doctors, and their advice doesn't replace one. Speak to your doctor before you begin a programme if your heart, your back or your joints have ever troubled you. Stop when something hurts.",
      zh: "教練會協助您改善睡眠、飲食及運動習慣。教練並非醫生，其意見不能取代醫生的診斷。如您的心臟、背部或關節曾有不適，請於開始計劃前諮詢醫生。如感到疼痛，請立即停止。",
    },
  ],
  [
    { en: "9. Emergencies", zh: "9. 緊急情況" },
    {
      en: "These services aren't made for emergencies. Call 999 when somebody has trouble breathing, pain in the chest, a bad injury, or thoughts of harming themselves. The nearest hospital treats you first, and we settle the bill with it afterwards.",
      zh: "本服務不適用於緊急情況。如有人呼吸困難、胸口疼痛、嚴重受傷或有傷害自己的念頭，請立即致電999。就近的醫院會先為您治療，我們其後再與醫院結算費用。",
    },
  ],
  [
    { en: "10. Changes and the end", zh: "10. 更改及終止" },
    {
      en: "We tell you of new partners and new prices thirty days before. You may stop using the services at any time, without a reason and without any effect on your plan. They end with your plan, or earlier if somebody else has used them in your name with your knowledge. Appointments that you have made by then are kept.",
      zh: "如合作夥伴或收費有所更改，我們會於三十日前通知您。您可隨時停止使用服務，無須說明原因，亦不影響您的計劃。服務會隨計劃終止；如您知情而讓他人以您的名義使用服務，服務亦會提早終止。在此之前已預約的診症會予以保留。",
    },
  ],
  [
    { en: "11. Complaints", zh: "11. 投訴" },
    {
      en: "Write to care@jov.example within 60 days. We answer within ten working days, and an independent panel decides where we can't agree.",
      zh: "請於60日內電郵至 care@jov.example。我們會於十個工作天內回覆；如未能達成共識，將交由獨立小組裁決。",
    },
  ],
];

const textIn = (language: keyof Texts) =>
  parts.map(([head, text]) => `<p><b>${head[language]}</b><br>${text[language]}</p>`).join("");

export const healthTerms: Texts = { en: textIn("en"), zh: textIn("zh") };
