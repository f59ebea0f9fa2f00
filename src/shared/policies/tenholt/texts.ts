import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: {
    UI_TENHOLT_HOME_TITLE: "Individual Health & Protection",
    UI_TENHOLT_POLICY_DETAILS_INSURED: "Insured Persons",
    UI_TENHOLT_POLICY_DETAILS_PAYMENT_MODE: "Payment Mode",
    UI_VIMO_TENHOLT_POLICY_HEADING: "Policy Services:",
    UI_VIMO_TENHOLT_POLICY_DETAILS_NUMBER: "Policy no.",
    UI_VIMO_TENHOLT_POLICY_DETAILS_START_DATE: "Commencement Date",
    UI_VIMO_TENHOLT_POLICY_DETAILS_EFFECTIVE_DATE: "Effective Date",
    UI_VIMO_TENHOLT_POLICY_DETAILS_ANNIVERSARY_DATE: "Anniversary Date",
  },
  zh: {
    UI_TENHOLT_HOME_TITLE: "個人醫療保障",
    UI_TENHOLT_POLICY_DETAILS_INSURED: "受保人",
    UI_TENHOLT_POLICY_DETAILS_PAYMENT_MODE: "付款方式",
    UI_VIMO_TENHOLT_POLICY_HEADING: "保單服務：",
    UI_VIMO_TENHOLT_POLICY_DETAILS_NUMBER: "保險證號碼",
    UI_VIMO_TENHOLT_POLICY_DETAILS_START_DATE: "開始日期",
    UI_VIMO_TENHOLT_POLICY_DETAILS_EFFECTIVE_DATE: "有效日期",
    UI_VIMO_TENHOLT_POLICY_DETAILS_ANNIVERSARY_DATE: "週年日期",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
