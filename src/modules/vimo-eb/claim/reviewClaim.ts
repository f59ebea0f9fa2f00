// Puts the claim into words, so that the customer can check it before it's sent.
import dayjs from "dayjs";
import { capitalize } from "es-toolkit/string/capitalize";
import { type KeyAfter, t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { DocumentCategory, EBClaimDocument, EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { documentsOf, type FilledClaim, findConsultationType, OTHER_DIAGNOSIS, parseAmount } from "./claimRules";
import { currencyOf } from "./currency";
import { receiptLabel } from "./documentTexts";
import "./texts";

export interface ReviewSection {
  title: string;
  rows: readonly (readonly [label: string, value: string | undefined])[];
}

const text = (name: KeyAfter<"UI_EB_MAKE_CLAIM_EXPANSION_">) => t(`UI_EB_MAKE_CLAIM_EXPANSION_${name}`);
const yesOrNo = (value: boolean) => capitalize(t(value ? "UI_YES" : "UI_NO"));

const diagnosis = ({ diagnosisCode, diagnosisName, otherDiagnosis }: EBClaimForm) =>
  diagnosisCode === OTHER_DIAGNOSIS ? `${diagnosisName}: ${otherDiagnosis}` : diagnosisName;

export function reviewSections(claim: FilledClaim, language: string): ReviewSection[] {
  const { form } = claim;
  const amount = (entered: string | undefined) => `${currencyOf(form.companyCode)}${parseAmount(entered)}`;
  const isShared = form.secondClaim === "true";
  return [
    {
      title: text("PATIENT_INFORMATION"),
      rows: [
        [text("REVIEW_NAME"), form.patientName],
        [text("REVIEW_POLICY"), form.policy],
      ],
    },
    {
      title: text("REVIEW_CLAIM_TITLE"),
      rows: [
        [text("REVIEW_DATE"), form.consultationDate && dayjs(form.consultationDate).format("DD/MM/YYYY")],
        [text("REVIEW_TYPE"), resolveMultiLangStringByLang(findConsultationType(claim)?.desc, language)],
        [text("REVIEW_DIAGNOSIS"), diagnosis(form)],
        [text("REVIEW_AMOUNT"), amount(form.receiptAmount)],
        [text("REVIEW_MATERNITY"), yesOrNo(form.maternity === true)],
      ],
    },
    {
      title: text("REVIEW_OTHER"),
      rows: [
        [text("REVIEW_FURTHER"), yesOrNo(isShared)],
        ...(isShared ? [[text("OTHER_INSURER_AMOUNT"), amount(form.secondClaimAmount)] as const] : []),
      ],
    },
  ];
}

export interface ReviewedDocuments {
  category: DocumentCategory;
  label: string;
  documents: readonly EBClaimDocument[];
}

/** Leaves out categories without documents. */
export function reviewedDocuments(form: EBClaimForm): ReviewedDocuments[] {
  const labels: [category: DocumentCategory, label: string][] = [
    ["settlementAdvice", text("REVIEW_SETTLEMENT")],
    ["receipt", receiptLabel(form)],
    ["referral", text("UPLOAD_DOCS_REFERRAL")],
    ["supplementary", text("UPLOAD_DOCS_SUPPLEMENTARY")],
  ];
  return labels
    .map(([category, label]) => ({ category, label, documents: documentsOf(form, category) }))
    .filter(({ documents }) => documents.length > 0);
}
