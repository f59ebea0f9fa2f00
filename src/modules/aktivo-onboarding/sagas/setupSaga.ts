// Sets the tracker up for the customer: checks the terms, signs in, reads the status of all sources and uploads the
// steps.
import { put, select } from "typed-redux-saga";
import type { RootState } from "@/framework/state";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import { getCustomerInsuredJovGoalPolicies } from "@/src/shared/customer/selectors";
import { getJoinedPolicies } from "@/src/shared/stepBonus/consentDocument";
import {
  getDisclaimerState,
  getIsDisclaimerRead,
  getIsGetJovGoalPoliciesSuccess,
} from "@/src/shared/stepBonus/selectors";
import * as selectors from "@/src/shared/tracker/selectors";
import * as actions from "../actions/aktivoActions";
import { logger } from "../logger";
import { ensureSignedIn, initAktivoSaga, renewSignIn } from "./signInSaga";
import { fetchConnectInfoSaga, syncAktivoDataSaga } from "./statusSaga";
import { reloadConsents } from "./termsSaga";

// ---- terms ----

/** Returns the consents that the step-bonus feature has read. Throws if it couldn't read them, or isn't loaded. */
function readConsents(state: RootState): ConsentDocument {
  const areKnown = getIsDisclaimerRead(state) && getIsGetJovGoalPoliciesSuccess(state);
  const consents = getDisclaimerState(state);
  if (!areKnown || consents.error) throw new Error("The customer's consents couldn't be read");
  return consents;
}

/**
 * Checks which terms the customer has accepted. Always dispatches a success or a failure, since other sagas wait for
 * it.
 */
export function* checkAgreedTnc() {
  try {
    const customerState = yield* select(readConsents);
    const { isAcceptedAktivoTnc = false } = customerState;
    const hasJovGoal = (yield* select(getCustomerInsuredJovGoalPolicies)).length > 0;
    const agreedJovGoalTnc = getJoinedPolicies(customerState).length > 0;
    yield* put(actions.agreedAktivoTnc(isAcceptedAktivoTnc, agreedJovGoalTnc, hasJovGoal));
    yield* put(actions.checkAgreeAktivoTncSuccess({ customerState }));
  } catch (error) {
    logger.error(`Check agreed terms error: ${error}`);
    yield* put(actions.checkAgreeAktivoTncFailure());
  }
}

// ---- the whole setup ----

export function* setupAktivo() {
  yield* checkAgreedTnc();
  yield* initAktivoSaga();
  if (!(yield* select(selectors.getAktivoAgreedTnc)) || !(yield* select(selectors.getIsAktivoInit))) {
    yield* put(actions.fetchConnectInfoFailure());
    return;
  }
  try {
    yield* renewSignIn();
    yield* fetchConnectInfoSaga();
    yield* syncAktivoDataSaga();
  } catch (error) {
    logger.error(`Setup Aktivo Error: ${error}`);
  }
}

/** Called when the customer returns to the app. Uploads the new steps, and repeats what has failed before. */
export function* resumeAktivo() {
  // If the app is locked, the home screen does this after the PIN.
  if (!(yield* select(getIsUnlocked))) return;
  if (yield* select(selectors.getCheckedCustomerStateError)) {
    yield* reloadConsents();
  } else {
    yield* ensureSignedIn();
    yield* syncAktivoDataSaga();
  }
}
