// The contents of group policies' documents, by the kind of document.
import { benefitLines } from "../pages/benefits";
import { clinics } from "./clinics";
import type { Texts } from "./configuration";
import { findLeaflet } from "./leaflets";
import type { Policy } from "./policy";

export interface DocumentKind {
  type: "GUIDE" | "FORM" | "NETWORK";
  lines(language: keyof Texts, policy: Policy): readonly string[];
}

const isMacau = ({ companyCode }: Policy) => companyCode === "5";

const showCard: Texts = {
  en: "Show your health card at any network doctor, and you pay nothing at the counter.",
  zh: "向網絡醫生出示醫療卡，即可享免找數服務。",
};

const fields = {
  en: ["Name: ", "Certificate number: ", "Details: ", "Date and signature: "],
  zh: ["姓名：", "保險證號碼：", "詳情：", "日期及簽署："],
};
const send: Texts = {
  en: "Fill it in, sign it, and send us a photo of it with the app.",
  zh: "填妥及簽署後，請透過應用程式上載相片。",
};

const mainland = {
  en: ["Shenzhen Harbour Hospital", "Guangzhou Harbour Hospital", "Zhuhai Harbour Hospital"],
  zh: ["深圳海港醫院", "廣州海港醫院", "珠海海港醫院"],
};

export const handbook: DocumentKind = {
  type: "GUIDE",
  lines: (language, policy) => [...benefitLines(language, isMacau(policy) ? "MOP" : "HK$"), showCard[language]],
};

export const claimGuide: DocumentKind = {
  type: "GUIDE",
  lines: (language) => findLeaflet(`${language}/claim-guide.pdf`)?.lines ?? [],
};

export const blankForm: DocumentKind = {
  type: "FORM",
  lines: (language) => [...fields[language].map((field) => field + "_".repeat(24)), send[language]],
};

export const doctors: DocumentKind = {
  type: "NETWORK",
  lines: (language, policy) =>
    clinics
      .filter(({ area }) => (area === "macau") === isMacau(policy))
      .map(({ name, phone }) => `${name[language]}   ${phone}`),
};

export const hospitals: DocumentKind = { type: "NETWORK", lines: (language) => mainland[language] };
