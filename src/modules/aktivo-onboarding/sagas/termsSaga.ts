// What stands before the pages that need the customer's consent: either he has given it, or he gets the introduction
// that fits him.
import { call, delay, put, race, select, take } from "typed-redux-saga";
import type { RootState } from "@/framework/state";
import { vhisDisclaimerFetchRequest } from "@/src/shared/stepBonus/actions/consentActions";
import { getIsLoadingVhis } from "@/src/shared/stepBonus/selectors";
import * as config from "@/src/shared/tracker/configSelectors";
import * as selectors from "@/src/shared/tracker/selectors";
import type { IntroModalConfig } from "@/src/shared/tracker/types";
import { checkAgreeAktivoTncFailure, checkAgreeAktivoTncSuccess } from "../actions/aktivoActions";
import type { deeplinkToAktivoErrorAlert } from "../actions/deepLinkActions";
import { showIntroModal } from "../actions/modalAction";
import { MAX_WAIT_MS } from "../withTrackerTimeout";
import { showErrorAlert } from "./alerts";

/** Whether the customer's consents are known. After the sign-in they may still be on their way. */
export function* isCheckedTnc() {
  if ((yield* select(selectors.getCheckedCustomerState)) === undefined) {
    yield* race([take([checkAgreeAktivoTncSuccess, checkAgreeAktivoTncFailure]), delay(MAX_WAIT_MS)]);
  }
  return yield* select(selectors.areTermsKnown);
}

/** With them the tracker's setup begins anew. */
export function* readTermsAnew() {
  if (!(yield* select(getIsLoadingVhis))) yield* put(vhisDisclaimerFetchRequest());
}

/** Reads the consents anew once the customer has seen it. */
export function* deeplinkToShowErrorAlert({ payload }: Partial<ReturnType<typeof deeplinkToAktivoErrorAlert>> = {}) {
  yield* showErrorAlert(payload?.errorCode ?? "EXP-E01");
  yield* readTermsAnew();
}

type Introduction = (state: RootState) => IntroModalConfig;

/** `isOtherPolicy`: the customer wants the step bonus for a policy that hasn't joined it. */
function findIntroduction(state: RootState, isOtherPolicy: boolean): Introduction | "terms" | undefined {
  const hasJoined = selectors.getAktivoAgreedJovGoalTnc(state);
  if (!selectors.getAktivoHasJovGoal(state)) {
    return selectors.getAktivoAgreedAktivoTnc(state) ? undefined : config.getWellnessCompanionUserIntroModal;
  }
  if (!selectors.getAktivoAgreedAktivoTnc(state)) {
    return hasJoined ? config.getJovGoalExistsUserIntroModal : config.getJovGoalNewUserIntroModal;
  }
  if (isOtherPolicy) return "terms";
  return hasJoined ? undefined : config.getJovGoalNewUserIntroModal;
}

/** Gives true when the terms themselves have to be opened. */
export function* introduce(isOtherPolicy = false) {
  if (!(yield* call(isCheckedTnc))) return false;
  const introduction = yield* select(findIntroduction, isOtherPolicy);
  if (introduction === "terms") return true;
  if (introduction) yield* put(showIntroModal({ modalConfig: yield* select(introduction) }));
  return false;
}

/**
 * Whether the customer has agreed to all terms. If not, he's introduced to them, or told that nobody knows.
 * `areTermsKnown`: who has waited for them already needn't wait again.
 */
export function* ensureTermsAccepted(areTermsKnown?: boolean) {
  if (!(areTermsKnown ?? (yield* isCheckedTnc()))) yield* deeplinkToShowErrorAlert();
  else if (yield* select(selectors.getAktivoAgreedTnc)) return true;
  else yield* introduce();
  return false;
}
