import { returnTo } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import type { ClaimedPolicy } from "@/src/shared/policies/group/claimTypes";
import { getSentClaims } from "@/src/shared/policies/group/selectors";
import { openClaimStep } from "./openClaimStep";
import { findOutcomePage, showOutcome, waitForOutcome } from "./sendClaim";
import { startClaim } from "./startClaim";

/**
 * Opens the claim form for a policy. If the last claim on this policy is still being sent, waits for its outcome. If
 * its outcome is unread, or the outcome page is still open, shows that page. Otherwise customers might claim twice.
 */
export async function openOutpatientClaim(componentId: string, policy: ClaimedPolicy): Promise<unknown> {
  const last = getSentClaims(store.getState()).find((claim) => claim.policy.id === policy.id);
  if (last) return last.outcome === "pending" ? waitForOutcome(last.id) : showOutcome(last, componentId);
  const page = findOutcomePage((sentClaim) => sentClaim.policy.id === policy.id);
  return page ? returnTo(page) : openClaimStep(componentId, "makeNewClaim", { claimId: startClaim(policy) });
}
