// Who has shown that it's him accepts the terms before he goes on. What the phone knows is enough to let him pass. To
// ask him for anything takes a fresh record: he may have accepted elsewhere.
import { call, delay, put, race, select, take } from "typed-redux-saga";
import { VIMO_HOME_REVAMP_DISAPPEARED } from "@/framework/actionTypes";
import { showModal } from "@/framework/navigation/navigationService";
import { isOpen } from "@/platform/navigation/navigation";
import * as actions from "../actions/tncActions";
import { tncScreenBinding } from "../screens/tncScreen";
import { getIsRecordFresh } from "../selectors";
import { getIsActionRequired } from "../termsRules";

/** In ms. A store that doesn't answer keeps nobody out. */
const MAX_WAIT_MS = 10_000;
/** In ms. */
const PAUSE = 10_000;

/** False when it can't be had. */
function* readRecord() {
  if (yield* select(getIsRecordFresh)) return true;
  yield* put(actions.fetchTncStateRequest());
  yield* take([actions.fetchTncStateSuccess, actions.fetchTncStateFailure]);
  return yield* select(getIsRecordFresh);
}

/** The home screen may say twice that it's there. */
function show(): void {
  if (!isOpen(tncScreenBinding.screenId)) showModal(tncScreenBinding);
}

/** Between the passcode and what it opens. True when the customer had to accept them. */
export function* askForTerms() {
  if (!(yield* select(getIsActionRequired))) return false;
  const { isKnown } = yield* race({ isKnown: call(readRecord), isLate: delay(MAX_WAIT_MS) });
  if (!isKnown || !(yield* select(getIsActionRequired))) return false;
  show();
  while (yield* select(getIsActionRequired)) yield* take(actions.fetchTncStateSuccess);
  return true;
}

function* askWhenKnown() {
  while (yield* select(getIsActionRequired)) {
    if (yield* readRecord()) {
      if (yield* select(getIsActionRequired)) show();
      return;
    }
    yield* delay(PAUSE);
  }
}

/** Over the home screen, for whoever was let in without an answer. Anything that covers the screen comes first. */
export function* askOverHome() {
  yield* race([call(askWhenKnown), take(VIMO_HOME_REVAMP_DISAPPEARED)]);
}
