// Leaflets, guides and price lists. The keys are the file names in their addresses.
import { benefitLines } from "../pages/benefits";
import type { PdfContent } from "../pdfDocuments";

const steps = {
  en: "Walk 9,000 steps on 200 days of a policy year, and your plan pays you a bonus.",
  zh: "於保單年度內有200日達到9,000步，您的計劃將送上獎賞。",
};

type Leaflet = Readonly<Record<"en" | "zh", PdfContent>>;

const leaflets: ReadonlyMap<string, Leaflet> = new Map<string, Leaflet>([
  [
    "claim-guide",
    {
      en: {
        title: "How to claim",
        lines: [
          "1. Keep the receipt and the doctor's letter.",
          "2. Take a photo of each within 90 days of the treatment.",
          "3. Send them with the app, under Make a Claim. Most claims are paid within five working days.",
        ],
      },
      zh: {
        title: "索償指南",
        lines: [
          "1. 保留收據及醫生證明。",
          "2. 於診治後90日內為文件拍照。",
          "3. 於應用程式按「申請索償」提交。大部分索償會於五個工作天內獲賠付。",
        ],
      },
    },
  ],
  [
    "care-plus",
    {
      en: { title: "Benefits of Care Plus", lines: benefitLines("en", "HK$") },
      zh: { title: "關懷加醫療計劃保障表", lines: benefitLines("zh", "HK$") },
    },
  ],
  [
    "video-consultation",
    {
      en: { title: "Guide to video visits", lines: ["Your plan pays up to HK$800 a visit, ten times a year."] },
      zh: { title: "視像診症指南", lines: ["您的計劃每次最多賠償HK$800，每年10次。"] },
    },
  ],
  [
    "fertility-nutrition",
    {
      en: {
        title: "Eat well, month by month",
        lines: ["Take folic acid from now on.", "Eat fish twice a week.", "Drink no alcohol."],
      },
      zh: { title: "每月飲食計劃", lines: ["由現在起補充葉酸。", "每星期吃兩次魚。", "不要飲酒。"] },
    },
  ],
  [
    "step-bonus",
    {
      en: {
        title: "Rules of the step bonus",
        lines: [
          steps.en,
          "The bonus is 10% or 15% of the year's premium, as your policy says. 10% comes off your next premium, and 15% is paid to your account.",
          "A policy year begins on the day on which your policy began. On its last day you have to be insured.",
          "Your phone or your watch counts. Steps that were typed in by hand don't.",
        ],
      },
      zh: {
        title: "步數獎賞規則",
        lines: [
          steps.zh,
          "獎賞為該年度保費的10%或15%，以保單為準。10%的獎賞於下一年度的保費中扣減，15%的獎賞則存入您的戶口。",
          "保單年度由保單生效日起計，為期一年。您必須於該年度最後一日仍受保障。",
          "步數以手機或手錶記錄，手動輸入的步數不予計算。",
        ],
      },
    },
  ],
  // One leaflet for each plan of the step-bonus programme.
  [
    "trellan-plan",
    {
      en: { title: "Step Ahead", lines: [steps.en, "It's 10% of the year's premium, and lowers the next one."] },
      zh: { title: "步步安康", lines: [steps.zh, "獎賞為該年度保費的10%，並於下一年度的保費中扣減。"] },
    },
  ],
  [
    "corvel-plan",
    {
      en: { title: "Step Ahead", lines: [steps.en, "It's 15% of the year's premium, and is paid to your account."] },
      zh: { title: "步步安康", lines: [steps.zh, "獎賞為該年度保費的15%，並會存入您的戶口。"] },
    },
  ],
  [
    "check-ups",
    {
      en: {
        title: "Prices of check-ups",
        lines: ["Fertility check-up: HK$2,400 instead of HK$3,000", "Semen analysis: HK$960 instead of HK$1,200"],
      },
      zh: {
        title: "檢查價目表",
        lines: ["生育能力檢查：HK$2,400（原價HK$3,000）", "精液分析：HK$960（原價HK$1,200）"],
      },
    },
  ],
  [
    "treatments",
    {
      en: { title: "Prices of treatments", lines: ["Egg freezing: HK$64,000 instead of HK$80,000"] },
      zh: { title: "療程價目表", lines: ["雪卵：HK$64,000（原價HK$80,000）"] },
    },
  ],
]);

/** Finds a leaflet by language and file name, such as "zh/claim-guide.pdf". */
export function findLeaflet(path: string): PdfContent | undefined {
  const [, language, name = ""] = /^(en|zh)\/([\w-]+)\.pdf$/.exec(path) ?? [];
  return leaflets.get(name)?.[language as "en"];
}
