// The customer's role in a policy: owner or insured.

export interface PolicyRoles {
  entityCode?: string;
  trusteeFlag?: string;
  insuredAccessFlag?: string;
  partyRoleCd?: readonly string[];
}

export function isInsuredPolicy(policy: PolicyRoles): boolean {
  const { entityCode = "", trusteeFlag, insuredAccessFlag, partyRoleCd = [] } = policy;
  // For these codes, neither flags nor roles matter, so the customer never counts as the owner.
  if (entityCode.startsWith("DOD")) return true;
  return (
    /^(LMA|LHK)/.test(entityCode) &&
    trusteeFlag === "N" &&
    insuredAccessFlag === "Y" &&
    partyRoleCd.includes("INS") &&
    !partyRoleCd.includes("OWN")
  );
}

export function isOwnerPolicy(policy: PolicyRoles): boolean {
  const { trusteeFlag, insuredAccessFlag, partyRoleCd = [] } = policy;
  if (isInsuredPolicy(policy)) return false;
  // Reached only by policies that aren't insured ones. Missing roles make the customer the owner.
  // With "INS" as the sole role and both flags "N", all four conditions fail, and the policy has
  // neither role.
  return !partyRoleCd.includes("INS") || partyRoleCd.length > 1 || trusteeFlag === "Y" || insuredAccessFlag === "Y";
}
