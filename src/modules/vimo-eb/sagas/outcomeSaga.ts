// Tells the customer what has become of a claim for which he didn't wait: after the PIN, or when he had gone on. It
// comes on the home screen, since anywhere else it would get in his way.
import { call, select, takeLeading } from "typed-redux-saga";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { whilePresent } from "@/src/utils/guarded";
import { HOME_OCCASIONS, isHomeInView } from "@/src/utils/homeInView";
import { fetchEBClaimSubmitFailure, fetchEBClaimSubmitSuccess } from "../actions/claimActions";
import { tellOutcome } from "../claim/sendClaim";
import { findSending, isTold, restoreSendings } from "../claim/sendings";

const occasions = [...HOME_OCCASIONS, fetchEBClaimSubmitSuccess.type, fetchEBClaimSubmitFailure.type];

function* tellWhatIsDue() {
  const isAtHome = yield* isHomeInView();
  const sending = findSending((each) => each.outcome !== undefined && !each.isRead && !isTold(each));
  if (sending && isAtHome) yield* call(tellOutcome, sending, yield* select(getComponentId));
}

export function* outcomeSaga() {
  yield* call(restoreSendings);
  yield* takeLeading(occasions, whilePresent(tellWhatIsDue));
}
