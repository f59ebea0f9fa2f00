// What the insurer's other systems tell the app of a customer: with his configuration, and when it asks for it.
import { TESTERS } from "./content/document";
import type { Customer } from "./customers";
import type { Policy } from "./policy";

/** The programme has two plans. */
const programmePlan = ({ jovGoalPolicy, corvelPolicyFlag }: Policy) =>
  jovGoalPolicy === "Y" && { [corvelPolicyFlag === "Y" ? "isCorvelPolicyFlag" : "isTrellanProPolicyFlag"]: "Y" };

const summary = ({ partyRoleCd, policyNumber, ...policy }: Policy) => ({
  policyNumber,
  certificateNumber: policy.certificateNumber,
  dependentNumber: policy.dependentNumber,
  entityCode: policy.entityCode,
  companyCode: policy.companyCode,
  policyCategory: policy.policyCategory,
  planCode: policy.planCode,
  isLapsedPolicy: policy.isLapsedPolicy,
  jovGoalPolicy: policy.jovGoalPolicy,
  ...programmePlan({ partyRoleCd, policyNumber, ...policy }),
  isInsuredFlag: partyRoleCd.includes("INS") ? "Y" : "N",
  features: [...(policy.features ?? []), ...(policy.partnerServices ?? [])],
  isOwnIsuredFlag: partyRoleCd.length === 2 ? "Y" : "N",
});

/** The lines that the customer has policies of. "CWP" stands for customers without any. */
function linesOf(policies: readonly Policy[]): string[] {
  return policies.length > 0 ? [...new Set(policies.map(({ entityCode }) => entityCode))] : ["CWP"];
}

/** Testers get content of their own beside the customer's. Without tags the app asks for "CWP". */
const tagsOf = (tags: readonly string[] | undefined, isForTesters: boolean) =>
  isForTesters ? [...(tags ?? ["CWP"]), TESTERS] : tags;

export const customerRecord = ({ profile, policies, features, ...customer }: Customer, isForTesters = false) => ({
  loginId: customer.loginId,
  profile: [profile],
  lobs: linesOf(policies),
  features,
  policies: policies.map(summary),
  insuredPopUpFlag: customer.insuredPopUpFlag,
  ecommEligibleFlag: customer.ecommEligibleFlag,
  profileCMS: tagsOf(customer.profileCMS, isForTesters),
  servicingProfile: customer.servicingProfile,
});
