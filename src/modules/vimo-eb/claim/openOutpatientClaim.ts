import { beginClaim } from "./beginClaim";
import { openClaimStep } from "./openClaimStep";
import { isOutcomeDue, sendClaim } from "./sendClaim";
import type { ClaimedPolicy } from "./types";

/** For every way into a claim. Who doesn't know yet what has become of the last one might make it a second time. */
export function openOutpatientClaim(componentId: string, policy: ClaimedPolicy): Promise<unknown> {
  if (isOutcomeDue(policy)) return sendClaim();
  beginClaim(policy);
  return openClaimStep(componentId, "makeNewClaim");
}
