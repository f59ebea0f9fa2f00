// Types for out-patient claims: the customer's entries, and the choices that the insurer offers.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { Policy } from "../policyTypes";

/** The policy's fields that the steps of a claim need. */
export const claimedFields = [
  "id",
  "policyName",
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

/** A photo that the app has copied to its own folder. */
export interface EBClaimDocument {
  uri: string;
  fileName: string;
}

type ClaimFiles = Readonly<Partial<Record<DocumentCategory, readonly EBClaimDocument[]>>>;

/** Fields are undefined until the customer fills them in. */
export interface EBClaimForm {
  /** The policy's id. */
  policy?: string;
  /** "5" means Macau. */
  companyCode?: string;
  patientId?: string;
  patientName?: string;
  dependentNumber?: string;
  /** In UTC. Only the day matters. The time is one at which nearly all time zones have the same day. */
  consultationDate?: string;
  /** The id of the `ConsultationType`. */
  consultationType?: string;
  diagnosisCode?: string;
  /** In both languages, joined with "-". */
  diagnosisName?: string;
  /** The customer's own words, if the list has no suitable diagnosis. */
  otherDiagnosis?: string;
  receiptAmount?: string;
  maternity?: boolean;
  /** "true" if the customer has also claimed from another insurer. */
  secondClaim?: "true" | "false";
  secondClaimAmount?: string;
  files?: ClaimFiles;
  /** True if the customer has accepted the terms. */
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
  /** The name of the type in requests to the service. */
  value: string;
  desc: MultiLanguageText;
}

export interface Diagnosis {
  code: string;
  desc: MultiLanguageText;
}

/** The choices that the form offers. Empty until they have loaded. */
export interface EBClaimInitForm {
  /** The date on the service's clock. */
  systemDate?: string;
  policies?: readonly PolicyMembers[];
  /** The highest amount that customers can claim in the app. */
  maxClaimAmount?: number;
  consultationType?: readonly ConsultationType[];
}

/** The insurer's choices for the steps of a claim. */
export interface ClaimChoices {
  initForm: EBClaimInitForm;
  /** For the chosen consultation type. */
  diagnosisList: readonly Diagnosis[];
  isLoading: boolean;
  isDiagnosisLoading: boolean;
}

/**
 * A claim that the customer has started. It stays in the saved state until they have seen that it was sent, unless they
 * sign out or it becomes too old.
 */
export interface UnsentClaim {
  id: string;
  /** The customer's id. Another customer may sign in without a sign-out in between. */
  customer: string;
  policy: ClaimedPolicy;
  /** The time when the customer last started or reopened the claim, in ms. */
  opened: number;
  form: EBClaimForm;
  /** The form that was last sent, and the id of that message. */
  lastSent?: { messageId: string; form: EBClaimForm };
  /** The state of the last upload. Undefined once the customer has seen the result. */
  outcome?: "pending" | "sent" | "failed";
}

export interface ClaimState extends UnsentClaim, ClaimChoices {}

/** The claim and category that a photo belongs to, while the customer takes or chooses it. */
export interface PhotoPlace {
  claimId: string;
  category: DocumentCategory;
}

export interface UnsentClaims {
  /** At most one for each policy. */
  claims: readonly UnsentClaim[];
  photoPlace?: PhotoPlace;
}
