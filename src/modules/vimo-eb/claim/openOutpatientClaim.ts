import type { ClaimedPolicy } from "@/src/shared/policies/group/claimTypes";
import { beginClaim } from "./beginClaim";
import { openClaimStep } from "./openClaimStep";
import { tellOutcome, waitForOutcome } from "./sendClaim";
import { findSending, isTold } from "./sendings";

/** For every way into a claim. Who doesn't know yet what has become of the last one might make it a second time. */
export function openOutpatientClaim(componentId: string, policy: ClaimedPolicy): Promise<unknown> {
  const sending = findSending((other) => other.policy.id === policy.id && (!other.isRead || isTold(other)));
  if (sending) return sending.outcome ? tellOutcome(sending, componentId) : waitForOutcome(sending);
  return openClaimStep(componentId, "makeNewClaim", { claimId: beginClaim(policy) });
}
