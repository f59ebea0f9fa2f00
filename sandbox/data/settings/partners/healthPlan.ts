// A partner that sells a plan. Customers who have bought it see another page.
import { pageLink } from "../pageLink";

export const healthPlan = (origin: string) => ({
  privileges: {
    subtitle: { en: "Harbour Health Plan", zh: "海港健康計劃" },
    subjectDesc: { en: "Check-ups and care for one fixed price", zh: "一個價錢，全年檢查及護理" },
    supportDesc: { en: "Prevention", zh: "預防護理" },
    icon: "/assets/images/cdp.png",
    ctaBtnText: { en: "Get the plan", zh: "立即購買" },
    deepLink: pageLink(origin, "campaigns/health-plan?customer=${jovId}", {
      en: "Harbour Health Plan",
      zh: "海港健康計劃",
    }),
    summary: {
      en: "A full check-up, two visits to a dietitian and a flu vaccine within twelve months.",
      zh: "十二個月內享一次全面身體檢查、兩次營養師諮詢及一次流感疫苗。",
    },
    stepSection: {
      title: { en: "How it works", zh: "使用方法" },
      list: [
        {
          item: {
            en: "Buy the plan in a minute, without questions about your health.",
            zh: "一分鐘完成投購，無須健康申報。",
          },
        },
        {
          item: {
            en: "Choose one of four centres and a day that suits you.",
            zh: "於四間中心中選擇合適地點及日期。",
          },
        },
      ],
    },
    enquiry: { en: "Questions?", zh: "查詢" },
    enquiryDesc: { en: "Call ", zh: "致電" },
    tel: { en: "852 2519 0000", zh: "852 2519 0000" },
  },
  privilegesSpecialStage: {
    NoSubscribed: { subjectDesc: { en: "HK$1,280 a year, 20% less for you", zh: "每年HK$1,280，客戶享八折" } },
    C: {
      subtitle: { en: "Your Harbour Health Plan", zh: "您的海港健康計劃" },
      summary: {
        en: "Your plan is in force. Book your check-up first: the dietitian works with its results.",
        zh: "您的計劃已生效。請先預約身體檢查，營養師會按結果提供建議。",
      },
      stepSection: {
        title: { en: "What comes next", zh: "下一步" },
        list: [
          {
            item: {
              en: "Choose one of four centres and a day that suits you.",
              zh: "於四間中心中選擇合適地點及日期。",
            },
          },
          {
            item: { en: "The dietitian calls you a week after your check-up.", zh: "營養師會於檢查後一星期致電您。" },
          },
        ],
      },
      ctaBtnText: { en: "Book a check-up", zh: "預約檢查" },
      deepLink: pageLink(origin, "partners/clinic", { en: "Book a check-up", zh: "預約檢查" }),
    },
  },
});
