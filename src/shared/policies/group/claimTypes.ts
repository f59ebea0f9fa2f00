// An out-patient claim: what the customer has entered, and what the insurer says for it.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { Policy } from "../policyLists";

/** What the steps need to know of the policy. */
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

/** The app's own copy of a picture. */
export interface EBClaimDocument {
  uri: string;
  fileName: string;
}

type ClaimFiles = Readonly<Partial<Record<DocumentCategory, readonly EBClaimDocument[]>>>;

/** Missing fields haven't been filled in yet. */
export interface EBClaimForm {
  /** The policy's id. */
  policy?: string;
  /** "5" stands for Macau. */
  companyCode?: string;
  patientId?: string;
  patientName?: string;
  dependentNumber?: string;
  /** In UTC. The day counts, at an hour at which it's the same one nearly everywhere. */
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

/** What a claim's steps offer, from the insurer. */
export interface ClaimOffer {
  initForm: EBClaimInitForm;
  /** Of the chosen consultation type. */
  diagnosisList: readonly Diagnosis[];
  isLoading: boolean;
  isDiagnosisLoading: boolean;
}

/** What the customer has begun, until the insurer has it and he knows. It's saved with the state. */
export interface UnsentClaim {
  /** Tells this claim from every other one. */
  id: string;
  /** Whose it is: somebody else may sign in without a sign-out before. */
  customer: string;
  policy: ClaimedPolicy;
  /** When he has last begun it or come back to it, in ms. */
  opened: number;
  form: EBClaimForm;
  /** What was sent last, and under which id. */
  lastSent?: { messageId: string; form: EBClaimForm };
  /** What has become of that, until he has read it. */
  outcome?: "pending" | "sent" | "failed";
}

export interface ClaimState extends UnsentClaim, ClaimOffer {}

/** Where a photo belongs that is being taken or chosen. */
export interface PhotoPlace {
  claimId: string;
  category: DocumentCategory;
}

export interface UnsentClaims {
  /** One for each policy at most. */
  claims: readonly UnsentClaim[];
  photoPlace?: PhotoPlace;
}
