// Tells the customer what has become of a claim for which he didn't wait: after the PIN, or when he had gone on. It
// comes on the home screen, since anywhere else it would get in his way.
import { call, delay, select, takeLeading } from "typed-redux-saga";
import { VIMO_HOME_REVAMP_APPEARED } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { navComponentDidDisappear } from "@/framework/system/systemActions";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { isInFront } from "@/platform/navigation/navigation";
import { whilePresent } from "@/src/utils/guarded";
import { HOME_SCREEN_ID } from "@/src/utils/homeScreenId";
import { fetchEBClaimSubmitFailure, fetchEBClaimSubmitSuccess } from "../actions/claimActions";
import { tellOutcome } from "../claim/sendClaim";
import { findSending, isTold, restoreSendings } from "../claim/sendings";

/** A claim has ended, or the home screen has come into view or lost what lay over it. */
const occasions = [
  VIMO_HOME_REVAMP_APPEARED,
  navComponentDidDisappear,
  fetchEBClaimSubmitSuccess,
  fetchEBClaimSubmitFailure,
];

function* tellWhatIsDue() {
  // By the next turn it's known what is in view now.
  yield* delay(0);
  const componentId = yield* select(getComponentId);
  const isAtHome = ScreenIdStack.getCurrentScreenId() === HOME_SCREEN_ID && isInFront(componentId);
  const sending = findSending((each) => each.outcome !== undefined && !each.isRead && !isTold(each));
  if (sending && isAtHome && (yield* select(getIsUnlocked))) yield* call(tellOutcome, sending, componentId);
}

export function* outcomeSaga() {
  yield* call(restoreSendings);
  yield* takeLeading(occasions, whilePresent(tellWhatIsDue));
}
