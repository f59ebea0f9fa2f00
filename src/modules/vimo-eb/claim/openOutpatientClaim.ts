import { beginClaim } from "./beginClaim";
import { openClaimStep } from "./openClaimStep";
import { isUnderWay, sendClaim } from "./sendClaim";
import type { ClaimedPolicy } from "./types";

/**
 * Every way into a claim. After a lock it may still be on its way to the insurer: then the customer waits for the
 * outcome, since nothing that he changed now would be sent.
 */
export function openOutpatientClaim(componentId: string, policy: ClaimedPolicy): Promise<unknown> {
  beginClaim(policy);
  return isUnderWay() ? sendClaim() : openClaimStep(componentId, "makeNewClaim");
}
