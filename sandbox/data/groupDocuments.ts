// The documents of group policies, by policy number.
import type { PdfContent } from "../pdfDocuments";
import type { Texts } from "./configuration";
import { blankForm, claimGuide, type DocumentKind, doctors, handbook, hospitals } from "./groupDocumentKinds";
import type { Policy } from "./policy";

interface GroupDocument {
  documentId: string;
  kind: DocumentKind;
  description: Texts;
  sortOrder: number | string;
  /** Some documents have none. */
  fileName?: string;
}

const document = (
  documentId: string,
  kind: DocumentKind,
  sortOrder: number | string,
  description: Texts,
  fileName?: string,
): GroupDocument => ({ documentId, kind, description, sortOrder, fileName });

const documents: Record<string, readonly GroupDocument[]> = {
  EB012345: [
    // Two different documents have the same file name, as in the insurer's system.
    document("G-2", claimGuide, "2", { en: "Claim guide", zh: "索償指南" }, "guide.pdf"),
    document("G-1", handbook, "1", { en: "Member handbook", zh: "會員手冊" }, "guide.pdf"),
    document("F/1", blankForm, 1, { en: "Inpatient claim form", zh: "住院索償表格" }, "../form.pdf"),
    document("F/2", blankForm, 2, { en: "Outpatient claim form", zh: "門診索償表格" }),
    document("F/3", blankForm, 3, { en: "Dental claim form", zh: "牙科索償表格" }, "dental.pdf"),
    document("F/4", blankForm, 10, { en: "Change of members", zh: "更改受保人表格" }, "members.pdf"),
    document("F/5", blankForm, 4, { en: "Pre-approval of a stay in hospital", zh: "住院預先批核表格" }, "approval.pdf"),
    document("F/6", blankForm, 5, { en: "Bank account for payments", zh: "賠償轉賬授權書" }, "account.pdf"),
    document("N-1", doctors, 1, { en: "Network doctors in Hong Kong", zh: "香港網絡醫生名單" }, "doctors.pdf"),
    document("N-2", hospitals, 2, { en: "Hospitals in mainland China", zh: "中國內地醫院名單" }, "hospitals.pdf"),
  ],
  EB067890: [
    document("MG-1", handbook, 1, { en: "Member handbook", zh: "會員手冊" }, "handbook.pdf"),
    document("MF-1", blankForm, 1, { en: "Outpatient claim form", zh: "門診索償表格" }, "outpatient.pdf"),
    document("MN-1", doctors, 1, { en: "Network doctors in Macau", zh: "澳門網絡醫生名單" }, "doctors.pdf"),
  ],
};

export const documentsOfGroupPolicy = (policyNumber: string | undefined): readonly GroupDocument[] =>
  policyNumber && Object.hasOwn(documents, policyNumber) ? (documents[policyNumber] ?? []) : [];

export const findGroupDocument = (policy: Policy | undefined, id: string): GroupDocument | undefined =>
  documentsOfGroupPolicy(policy?.policyNumber).find(({ documentId }) => documentId === id);

export const getDocumentContent = (
  { kind, description }: GroupDocument,
  policy: Policy,
  language: keyof Texts,
): PdfContent => ({
  title: description[language],
  lines: [policy.policyName[language], policy.policyNumber, ...kind.lines(language, policy)],
});
