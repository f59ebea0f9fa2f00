// What the insurer knows of a policy.
import type { Texts, YesNo } from "./configuration";
import type { PolicyServiceId } from "./policyServices";

export interface Policy {
  policyNumber: string;
  /** The membership in a group or health policy. */
  certificateNumber?: string;
  dependentNumber?: string;
  /** Who issued it: group benefits, life in Hong Kong and in Macau, general insurance, individual health. */
  entityCode: "DOD" | "LHK" | "LMA" | "GHK" | "G4HK";
  /** "5" stands for Macau. */
  companyCode?: string;
  policyName: Texts;
  /** Some old policies have none. */
  policyCategory?: string;
  /** What the customer is to it: its owner, insured by it, or both. */
  partyRoleCd: readonly ("OWN" | "INS")[];
  trusteeFlag: YesNo;
  insuredAccessFlag: YesNo;
  isLapsedPolicy: YesNo;
  /** It belongs to the step-bonus programme. */
  jovGoalPolicy: YesNo;
  /** Of the programme's two plans, the larger one. */
  corvelPolicyFlag?: YesNo;
  /** It brings the wellness programme. */
  zestraFlag?: YesNo;
  /** "N": what is covered depends on a rider. */
  isBasePlanCheckCoverageFlag?: YesNo;
  planCode?: string;
  riders?: readonly Rider[];
  /** It ends soon. */
  renewal?: Renewal;
  /** The customer has renewed it, and the payment is under way. */
  hasSubmittedRenewalRequest?: YesNo;
  /** Everybody whom a group or health policy insures, the customer first. */
  insured?: readonly Insured[];
  health?: HealthTerms;
  /** What a group policy pays for: stays in hospital, and visits to the doctor. */
  isEbInPatientEligible?: YesNo;
  isEbOutPatientEligible?: YesNo;
  /** The ids of a group policy's services. */
  features?: readonly string[];
  /** What partners do for its members. */
  partnerServices?: readonly string[];
}

interface Renewal {
  /** Until the policy ends. */
  daysLeft: number;
  /** For the next year. */
  premium: number;
}

/** What the health company knows of its policies. */
interface HealthTerms {
  startDate: string;
  paymentMode: Texts;
  /** What the customer can do with it. */
  services: readonly PolicyServiceId[];
}

export interface Rider {
  planCode: string;
  planName: Texts;
  isRiderPlanCheckCoverageFlag: YesNo;
}

interface Insured {
  dependentNumber: string;
  englishName: string;
  /** Days from today. Without them, all year. */
  from?: number;
  to?: number;
}

/** Some join the policy later, or have left it. What they paid meanwhile can still be claimed. */
export const isInsuredToday = ({ from = 0, to = 0 }: Insured): boolean => from <= 0 && to >= 0;
