// Checks the customer's consent before pages that need it. If it's missing, shows the introduction for this customer.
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

/** Returns true if the customer's consents are known. Waits for them if they are still loading after the sign-in. */
export function* isCheckedTnc() {
  if ((yield* select(selectors.getCheckedCustomerState)) === undefined) {
    yield* race([take([checkAgreeAktivoTncSuccess, checkAgreeAktivoTncFailure]), delay(MAX_WAIT_MS)]);
  }
  return yield* select(selectors.areTermsKnown);
}

/** Reads the consents again. That also repeats the tracker's setup. */
export function* reloadConsents() {
  if (!(yield* select(getIsLoadingVhis))) yield* put(vhisDisclaimerFetchRequest());
}

/** Shows an error, and reads the consents again after the customer has closed it. */
export function* deeplinkToShowErrorAlert({ payload }: Partial<ReturnType<typeof deeplinkToAktivoErrorAlert>> = {}) {
  yield* showErrorAlert(payload?.errorCode ?? "EXP-E01");
  yield* reloadConsents();
}

type Introduction = (state: RootState) => IntroModalConfig;

/**
 * Returns the introduction that the customer needs, or undefined. Returns "terms" if they need the page with the terms
 * instead. `isOtherPolicy` is true if they want the step bonus for a policy that hasn't joined it.
 */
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

/** Shows the introduction that the customer needs, if any. Returns true if the caller has to open the terms instead. */
export function* showIntroduction(isOtherPolicy = false) {
  if (!(yield* call(isCheckedTnc))) return false;
  const introduction = yield* select(findIntroduction, isOtherPolicy);
  if (introduction === "terms") return true;
  if (introduction) yield* put(showIntroModal({ modalConfig: yield* select(introduction) }));
  return false;
}

/**
 * Returns true if the customer has accepted all terms. If not, shows the introduction, or an error if the consents
 * aren't known. Pass `areTermsKnown` if you have already waited for the consents.
 */
export function* ensureTermsAccepted(areTermsKnown?: boolean) {
  if (!(areTermsKnown ?? (yield* isCheckedTnc()))) yield* deeplinkToShowErrorAlert();
  else if (yield* select(selectors.getAktivoAgreedTnc)) return true;
  else yield* showIntroduction();
  return false;
}
