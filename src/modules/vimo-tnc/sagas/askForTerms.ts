// Makes the customer accept the terms once they have entered the PIN. If the saved record has everything, they continue
// at once. If not, the app reads the record again first: the customer may have accepted on another device.
import { call, delay, put, race, select, take } from "typed-redux-saga";
import { VIMO_HOME_REVAMP_DISAPPEARED } from "@/framework/actionTypes";
import { showModal } from "@/framework/navigation/navigationService";
import { isScreenOpen } from "@/platform/navigation/navigation";
import * as actions from "../actions/tncActions";
import { tncScreenBinding } from "../screens/tncScreen";
import { getIsRecordFresh } from "../selectors";
import { getIsActionRequired } from "../termsRules";

/** In ms. If the service doesn't respond, the customer can continue. */
const MAX_WAIT_MS = 10_000;
/** In ms, before the next attempt to read the record. */
const RETRY_DELAY_MS = 10_000;

/** Reads the record, unless it was read since the last lock. Returns false if that fails. */
function* readRecord() {
  if (yield* select(getIsRecordFresh)) return true;
  yield* put(actions.fetchTncStateRequest());
  yield* take([actions.fetchTncStateSuccess, actions.fetchTncStateFailure]);
  return yield* select(getIsRecordFresh);
}

/** The home screen may report twice that it has appeared, but the terms must open only once. */
function showTerms(): void {
  if (!isScreenOpen(tncScreenBinding.screenId)) showModal(tncScreenBinding);
}

/** Runs between the PIN and whatever opens after it. Returns true if the customer had to accept the terms. */
export function* askForTerms() {
  if (!(yield* select(getIsActionRequired))) return false;
  const { isKnown } = yield* race({ isKnown: call(readRecord), isLate: delay(MAX_WAIT_MS) });
  if (!isKnown || !(yield* select(getIsActionRequired))) return false;
  showTerms();
  while (yield* select(getIsActionRequired)) yield* take(actions.fetchTncStateSuccess);
  return true;
}

function* askWhenKnown() {
  while (yield* select(getIsActionRequired)) {
    if (yield* readRecord()) {
      if (yield* select(getIsActionRequired)) showTerms();
      return;
    }
    yield* delay(RETRY_DELAY_MS);
  }
}

/**
 * Shows the terms over the home screen, if the customer got there before the record could be read. Stops if they leave
 * the home screen first.
 */
export function* askForTermsOnHome() {
  yield* race([call(askWhenKnown), take(VIMO_HOME_REVAMP_DISAPPEARED)]);
}
