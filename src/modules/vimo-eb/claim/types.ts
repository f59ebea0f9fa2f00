// An out-patient claim: what the customer has entered, and what the insurer says for it.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { PlainFailure } from "@/net/plainFailure";
import type { Policy } from "@/src/utils/policyLists";

/** What the steps need to know of the policy. */
export const claimedFields = [
  "id",
  "policyCategory",
  "policyNumber",
  "certificateNumber",
  "dependentNumber",
  "companyCode",
  "isEbInPatientEligible",
  "isEbOutPatientEligible",
] as const;
export type ClaimedPolicy = Pick<Policy, (typeof claimedFields)[number]>;

/** In the order in which documents are sent. */
export const documentCategories = [
  "receipt",
  "settlementAdvice",
  "herbalistsPrescription",
  "referral",
  "supplementary",
] as const;
export type DocumentCategory = (typeof documentCategories)[number];

/** The app's own copy of a picture. */
export interface EBClaimDocument {
  uri: string;
  fileName: string;
}

export type ClaimFiles = Readonly<Partial<Record<DocumentCategory, readonly EBClaimDocument[]>>>;

/** Missing fields haven't been filled in yet. */
export interface EBClaimForm {
  /** The policy's id. */
  policy?: string;
  /** "5" stands for Macau. */
  companyCode?: string;
  patientId?: string;
  patientName?: string;
  dependentNumber?: string;
  /** The moment in UTC, of which the day counts. */
  consultationDate?: string;
  /** The type's id. */
  consultationType?: string;
  diagnosisCode?: string;
  /** In both languages. */
  diagnosisName?: string;
  /** In the customer's words. */
  otherDiagnosis?: string;
  receiptAmount?: string;
  maternity?: boolean;
  /** Whether another insurer has been asked to pay as well. */
  secondClaim?: "true" | "false";
  secondClaimAmount?: string;
  files?: ClaimFiles;
  /** To the terms. */
  agreed?: boolean;
}

export interface Insured {
  id: string;
  englishName: string;
  /** The dependent number. */
  number: string;
  startDate?: string;
  endDate?: string;
}

export interface PolicyMembers {
  id: string;
  policyNo: string;
  certificateNo: string;
  insureds: readonly Insured[];
}

export interface ConsultationType {
  id: string;
  /** What the service calls it. */
  value: string;
  desc: MultiLanguageText;
}

export interface Diagnosis {
  code: string;
  desc: MultiLanguageText;
}

/** What the form offers. Empty until it has been fetched. */
export interface EBClaimInitForm {
  /** The service's clock. */
  systemDate?: string;
  policies?: readonly PolicyMembers[];
  /** The highest bill that may be claimed in the app. */
  maxClaimAmount?: number;
  consultationType?: readonly ConsultationType[];
}

export interface ClaimState {
  /** Tells this claim from every other one. Nothing while there is none. */
  id?: string;
  policy?: ClaimedPolicy;
  /** The last failure of the claim's requests. */
  error: PlainFailure;
  initForm: EBClaimInitForm;
  form: EBClaimForm;
  /** "ok" once the insurer has the claim. */
  claimSubmitStatus?: "ok";
  /** Of the chosen consultation type. */
  diagnosisList: readonly Diagnosis[];
  isLoading: boolean;
  isDiagnosisLoading: boolean;
}
