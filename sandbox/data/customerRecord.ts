// Builds the record that the insurer's other systems have of a customer. The app gets it with the customer's
// configuration, and can also request it alone.
import { TESTERS } from "./content/document";
import type { Customer } from "./customers";
import type { Policy } from "./policy";

/** Returns the flag for the policy's step-bonus plan, of which there are two. Returns false if the policy has none. */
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

/** Returns the companies that have issued the customer's policies, or "CWP" for customers without any policy. */
function linesOf(policies: readonly Policy[]): string[] {
  return policies.length > 0 ? [...new Set(policies.map(({ entityCode }) => entityCode))] : ["CWP"];
}

/** Adds the testers' tag. The app uses "CWP" for customers without tags, so testers without tags need both. */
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
