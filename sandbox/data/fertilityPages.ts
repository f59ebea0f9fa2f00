// Pages of the fertility centre, which customers read before a visit.
import type { SitePage } from "./sitePage";

export const fertilityPages: ReadonlyMap<string, SitePage> = new Map<string, SitePage>([
  [
    "preparation",
    {
      title: { en: "How to prepare", zh: "如何準備" },
      text: {
        en: "Come together, if you can. The first visit takes an hour.",
        zh: "建議二人同行，首次就診約需一小時。",
      },
      points: [
        { en: "Identity cards of both of you", zh: "二人的身份證" },
        { en: "Earlier reports and a list of your medicines", zh: "以往的報告及正在服用的藥物清單" },
        { en: "The dates of your last three periods", zh: "最近三次經期的日期" },
      ],
    },
  ],
  [
    "questions",
    {
      title: { en: "Questions to ask", zh: "可以問的問題" },
      text: { en: "Take notes. The doctor has time for you.", zh: "歡迎做筆記，醫生會詳細解答。" },
      points: [
        { en: "Which treatment suits us, and why?", zh: "哪項療程適合我們？為甚麼？" },
        { en: "How often does it work for couples like us?", zh: "像我們這樣的夫婦，成功率有多高？" },
        { en: "What will it cost, and what does the policy pay?", zh: "費用多少？保單賠償多少？" },
        { en: "What can we do ourselves?", zh: "我們自己可以做甚麼？" },
      ],
    },
  ],
  [
    "terms",
    {
      title: { en: "Terms of the centre", zh: "中心條款" },
      text: {
        en: "You book with Harbour Fertility Centre, which is independent of JOV.",
        zh: "您的預約由海港生育中心處理，該中心獨立於JOV恆曜營運。",
      },
      points: [
        { en: "Cancel a day ahead, and you pay nothing.", zh: "提前一天取消，費用全免。" },
        { en: "The discount applies to you and your spouse.", zh: "優惠適用於您及配偶。" },
        { en: "The centre keeps your reports for seven years.", zh: "中心會保存您的報告七年。" },
      ],
    },
  ],
]);
