// The customer's policies: as the insurer's service sends them, and as the lines list them.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { PolicyRoles } from "./policyRoles";

export interface PolicyRider {
  planCode?: string;
  planName?: MultiLanguageText;
  isRiderPlanCheckCoverageFlag?: string;
}

export interface PolicyFields extends PolicyRoles {
  policyNumber?: string;
  certificateNumber?: string;
  dependentNumber?: string;
  companyCode?: string;
  policyName?: MultiLanguageText;
  policyCategory?: string;
  /** "Y" if the policy has ended. */
  isLapsedPolicy?: string;
  planCode?: string;
  /** "N" if links must use the plan code of a rider instead of `planCode`. */
  isBasePlanCheckCoverageFlag?: string;
  policyRiders?: readonly PolicyRider[];
  /** "Y" for a policy of the step-bonus programme. */
  jovGoalPolicy?: string;
  corvelPolicyFlag?: string;
  zestraFlag?: string;
  hasSubmittedRenewalRequest?: string;
  isEbInPatientEligible?: string;
  isEbOutPatientEligible?: string;
}

/**
 * A policy as the service sends it. Its own fields are in `policy`, others beside it. Configured patterns can use any
 * of them.
 */
export interface PolicyRecord {
  policy?: PolicyFields;
  policyRiders?: readonly PolicyRider[];
}

/** A `PolicyRecord` with all fields side by side. */
export interface Policy extends PolicyFields {
  id: string;
  /** The key of a picture. */
  icon?: string;
}

/** A line's policies, by the feature that lists them. */
export type PolicyListMap = Readonly<Record<string, readonly Policy[]>>;
