// Texts of the employee-benefit feature. Those for claims are in its `claim/texts.ts`.
import { mergeTexts } from "@/framework/texts";
import "@/framework/buttonTexts";

const texts = mergeTexts({
  en: {
    UI_AGREE: "I AGREE",
    UI_NEXT: "NEXT",
    UI_BACK: "BACK",
    UI_DOCUMENT_POLICY: "Policy",
    UI_DOCUMENT_EMPTY_PAGE: "Empty Page",
    UI_EB_POLICY_DETAILS_INSURED: "Insured Persons",
    UI_VIMO_EB_POLICY_HEADING: "Policy Services:",
    UI_EB_POLICY_DETAILS_TITLE: "Policy Details",
    UI_EB_SUBMIT_CLAIM_TITLE: "Make a Claim",
    UI_VIMO_EB_DOCUMENT_POLICYNO: "PN.",
    UI_VIMO_EB_DOCUMENT_CERTIFICATENO: "CN.",
    UI_VIMO_EB_POLICY_DETAILS_NUMBER: "Policy No.",
    UI_VIMO_EB_POLICY_DETAILS_CERTIFICATE_NUMBER: "Certificate No.",
    UI_VIMMO_EB_POLICY_DETAILS_START_DATE: "Commencement Date",
  },
  zh: {
    UI_AGREE: "同意",
    UI_NEXT: "繼續",
    UI_BACK: "返回",
    UI_DOCUMENT_POLICY: "保單",
    UI_DOCUMENT_EMPTY_PAGE: "沒有文件",
    UI_EB_POLICY_DETAILS_INSURED: "受保人",
    UI_VIMO_EB_POLICY_HEADING: "保單服務:",
    UI_EB_POLICY_DETAILS_TITLE: "保單內容",
    UI_EB_SUBMIT_CLAIM_TITLE: "申請索償",
    UI_VIMO_EB_DOCUMENT_POLICYNO: "PN.",
    UI_VIMO_EB_DOCUMENT_CERTIFICATENO: "CN.",
    UI_VIMO_EB_POLICY_DETAILS_NUMBER: "保單號碼.",
    UI_VIMO_EB_POLICY_DETAILS_CERTIFICATE_NUMBER: "保險證號碼.",
    UI_VIMMO_EB_POLICY_DETAILS_START_DATE: "生效日期",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
