// The papers of group policies, by the policy's number.
import type { Texts } from "./configuration";

interface GroupDocument {
  documentId: string;
  documentType: "GUIDE" | "FORM" | "NETWORK";
  description: Texts;
  sortOrder: number | string;
  /** Some come without one. */
  fileName?: string;
}

/** What each of a kind says. */
export const documentTexts: Readonly<Record<GroupDocument["documentType"], Texts>> = {
  GUIDE: {
    en: "Show your health card at any network doctor, and you pay nothing at the counter.",
    zh: "向網絡醫生出示醫療卡，即可享免找數服務。",
  },
  FORM: {
    en: "Fill it in, sign it, and send us a photo of it with the app.",
    zh: "填妥及簽署後，請透過應用程式上載相片。",
  },
  NETWORK: {
    en: "All doctors and hospitals of our network take your health card.",
    zh: "所有網絡醫生及醫院均接受您的醫療卡。",
  },
};

const document = (
  documentId: string,
  documentType: GroupDocument["documentType"],
  sortOrder: number | string,
  description: Texts,
  fileName?: string,
): GroupDocument => ({ documentId, documentType, description, sortOrder, fileName });

const documents: Record<string, readonly GroupDocument[]> = {
  EB012345: [
    // Different papers, and the insurer's system calls both the same.
    document("G-2", "GUIDE", "2", { en: "Claim guide", zh: "索償指南" }, "guide.pdf"),
    document("G-1", "GUIDE", "1", { en: "Member handbook", zh: "會員手冊" }, "guide.pdf"),
    document("F/1", "FORM", 1, { en: "Inpatient claim form", zh: "住院索償表格" }, "../form.pdf"),
    document("F/2", "FORM", 2, { en: "Outpatient claim form", zh: "門診索償表格" }),
    document("F/3", "FORM", 3, { en: "Dental claim form", zh: "牙科索償表格" }, "dental.pdf"),
    document("F/4", "FORM", 10, { en: "Change of members", zh: "更改受保人表格" }, "members.pdf"),
    document("F/5", "FORM", 4, { en: "Pre-approval of a stay in hospital", zh: "住院預先批核表格" }, "approval.pdf"),
    document("F/6", "FORM", 5, { en: "Bank account for payments", zh: "賠償轉賬授權書" }, "account.pdf"),
    document("N-1", "NETWORK", 1, { en: "Network doctors in Hong Kong", zh: "香港網絡醫生名單" }, "doctors.pdf"),
    document("N-2", "NETWORK", 2, { en: "Hospitals in mainland China", zh: "中國內地醫院名單" }, "hospitals.pdf"),
  ],
  EB067890: [
    document("MG-1", "GUIDE", 1, { en: "Member handbook", zh: "會員手冊" }, "handbook.pdf"),
    document("MF-1", "FORM", 1, { en: "Outpatient claim form", zh: "門診索償表格" }, "outpatient.pdf"),
    document("MN-1", "NETWORK", 1, { en: "Network doctors in Macau", zh: "澳門網絡醫生名單" }, "doctors.pdf"),
  ],
};

export const documentsOfGroupPolicy = (policyNumber: string | undefined): readonly GroupDocument[] =>
  policyNumber && Object.hasOwn(documents, policyNumber) ? (documents[policyNumber] ?? []) : [];
