// Shows the outcome of a claim if the customer didn't wait for it, or the app was locked meanwhile. Waits for the home
// screen, so that it interrupts nothing.
import { call, select, takeLeading } from "typed-redux-saga";
import { frontScreenId } from "@/platform/navigation/navigation";
import { getSentClaims } from "@/src/shared/policies/group/selectors";
import { whileUnlocked } from "@/src/utils/guarded";
import { HOME_VIEW_ACTIONS, isHomeInView } from "@/src/utils/homeInView";
import { fetchEBClaimSubmitFailure, fetchEBClaimSubmitSuccess } from "../actions/claimActions";
import { failInterruptedUploads } from "../claim/claimUploads";
import { findOutcomePage, showOutcome } from "../claim/sendClaim";

const triggers = [...HOME_VIEW_ACTIONS, fetchEBClaimSubmitSuccess.type, fetchEBClaimSubmitFailure.type];

function* showNextOutcome() {
  const isAtHome = yield* isHomeInView();
  const ended = (yield* select(getSentClaims)).filter(({ outcome }) => outcome !== "pending");
  const claim = ended.find(({ id }) => !findOutcomePage((sentClaim) => sentClaim.id === id));
  if (claim && isAtHome) yield* call(showOutcome, claim, frontScreenId());
}

export function* outcomeSaga() {
  yield* call(failInterruptedUploads);
  yield* takeLeading(triggers, whileUnlocked(showNextOutcome));
}
