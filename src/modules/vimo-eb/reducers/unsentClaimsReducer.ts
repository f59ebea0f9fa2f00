// The claims that the customer has begun or sent. They are saved with the state, and deleted at the sign-out at the
// latest.
import type { Action } from "@/framework/state";
import type { UnsentClaim, UnsentClaims } from "@/src/shared/policies/group/claimTypes";
import * as actions from "../actions/claimActions";
import { noUnsentClaims, readUnsentClaims } from "../claim/readUnsentClaims";

const without = ({ claims }: UnsentClaims, isGone: (claim: UnsentClaim) => boolean) =>
  claims.filter((claim) => !isGone(claim));

const withChangedClaim = (
  { claims }: UnsentClaims,
  claimId: string,
  change: (claim: UnsentClaim) => Partial<UnsentClaim>,
) => claims.map((claim) => (claim.id === claimId ? { ...claim, ...change(claim) } : claim));

function change(state: UnsentClaims, action: Action): Partial<UnsentClaims> | undefined {
  if (actions.initClaimState.match(action)) {
    const { payload } = action;
    return { claims: [...without(state, ({ policy }) => policy.id === payload.policy.id), payload] };
  }
  if (actions.updateEBClaimFrom.match(action)) {
    const { claimId, form } = action.payload;
    return { claims: withChangedClaim(state, claimId, () => ({ form })) };
  }
  if (actions.setPhotoPlace.match(action)) return { photoPlace: action.payload };
  if (actions.fetchEBClaimSubmitStarted.match(action)) {
    const { claimId, messageId } = action.payload;
    return {
      claims: withChangedClaim(state, claimId, ({ form }) => ({ lastSent: { messageId, form }, outcome: "pending" })),
    };
  }
  if (actions.fetchEBClaimSubmitSuccess.match(action)) {
    return {
      claims: withChangedClaim(state, action.payload.claimId, () => ({
        form: {},
        lastSent: undefined,
        outcome: "sent",
      })),
    };
  }
  if (actions.fetchEBClaimSubmitFailure.match(action)) {
    return { claims: withChangedClaim(state, action.payload.claimId, () => ({ outcome: "failed" })) };
  }
  if (actions.markEBClaimOutcomeRead.match(action)) {
    const claims = without(state, ({ id, outcome }) => id === action.payload.claimId && outcome === "sent");
    return { claims: withChangedClaim({ claims }, action.payload.claimId, () => ({ outcome: undefined })) };
  }
  if (actions.removeClaim.match(action)) {
    return { claims: without(state, ({ id }) => id === action.payload.claimId) };
  }
  return undefined;
}

export function unsentClaimsReducer(saved: unknown = noUnsentClaims, action: Action): UnsentClaims {
  const state = readUnsentClaims(saved);
  const changes = change(state, action);
  return changes ? { ...state, ...changes } : state;
}
