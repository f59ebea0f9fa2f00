// The insurer's data on a policy, with the field names of the insurer's services.
import type { Texts, YesNo } from "./configuration";
import type { PolicyServiceId } from "./policyServices";

export interface Policy {
  policyNumber: string;
  /** The certificate number and the dependent number together identify a member of a group or health policy. */
  certificateNumber?: string;
  dependentNumber?: string;
  /**
   * The company that issued the policy. In the order of the codes: group benefits, life in Hong Kong, life in Macau,
   * general insurance, individual health.
   */
  entityCode: "DOD" | "LHK" | "LMA" | "GHK" | "G4HK";
  /** "5" means Macau. */
  companyCode?: string;
  policyName: Texts;
  /** Some old policies have none. */
  policyCategory?: string;
  /** "OWN" if the customer owns the policy, "INS" if it covers them. */
  partyRoleCd: readonly ("OWN" | "INS")[];
  trusteeFlag: YesNo;
  insuredAccessFlag: YesNo;
  isLapsedPolicy: YesNo;
  /** "Y" if the policy belongs to the step-bonus programme. */
  jovGoalPolicy: YesNo;
  /** "Y" for the larger of the programme's two plans. */
  corvelPolicyFlag?: YesNo;
  /** "Y" if the policy includes the wellness programme. */
  zestraFlag?: YesNo;
  /** "N" if the coverage page has to show a rider instead of the base plan. */
  isBasePlanCheckCoverageFlag?: YesNo;
  planCode?: string;
  riders?: readonly Rider[];
  /** Only for policies that end soon. */
  renewal?: Renewal;
  /** "Y" once the customer has renewed the policy, while the payment is being processed. */
  hasSubmittedRenewalRequest?: YesNo;
  /** Everybody whom a group or health policy covers. The customer comes first. */
  insured?: readonly Insured[];
  health?: HealthTerms;
  /** "Y" if a group policy covers stays in hospital ("InPatient") or visits to a doctor ("OutPatient"). */
  isEbInPatientEligible?: YesNo;
  isEbOutPatientEligible?: YesNo;
  /** The ids of a group policy's services, as in `groupPolicyTiles`. */
  features?: readonly string[];
  /** The ids of partners' services for the policy's members. */
  partnerServices?: readonly string[];
}

interface Renewal {
  /** Days until the policy ends. */
  daysLeft: number;
  /** The price of the next year. */
  premium: number;
}

/** Data that only the health company has, on its own policies. */
interface HealthTerms {
  startDate: string;
  paymentMode: Texts;
  /** The services that the customer can use with the policy. */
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
  /** The first and the last insured day, as days from today. Without them, the person is insured all year. */
  from?: number;
  to?: number;
}

/**
 * Returns false for people who join later or have left. They stay listed, since bills from their insured time can still
 * be claimed.
 */
export const isInsuredToday = ({ from = 0, to = 0 }: Insured): boolean => from <= 0 && to >= 0;
