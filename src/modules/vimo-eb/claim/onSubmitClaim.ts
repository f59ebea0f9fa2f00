import { pick } from "es-toolkit/object/pick";
import { claimedFields } from "@/src/shared/policies/group/claimTypes";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { openClaimStep } from "./openClaimStep";
import { openInpatientClaim } from "./openInpatientClaim";
import { openOutpatientClaim } from "./openOutpatientClaim";

/**
 * Opens the form for the kind of claim that the first policy allows. If it allows both kinds, the customer chooses one.
 * Throws if there is no policy.
 */
export function onSubmitClaim(componentId: string, language: string, [first]: readonly Policy[]): Promise<unknown> {
  if (!first) throw new Error("There is no policy to claim on");
  const policy = pick(first, [...claimedFields]);
  const { isEbInPatientEligible, isEbOutPatientEligible } = policy;
  if (isEbInPatientEligible === "Y") {
    if (isEbOutPatientEligible === "Y") {
      return openClaimStep(componentId, "makeNewClaimTypeSelection", policy);
    }
    if (isEbOutPatientEligible === "N") return openInpatientClaim(policy, language);
  }
  return openOutpatientClaim(componentId, policy);
}
