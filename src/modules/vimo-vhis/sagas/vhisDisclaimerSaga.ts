// The customer's consents, which the server stores as one document.
import { omit } from "es-toolkit/object/omit";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { call, put, select, takeLatest } from "typed-redux-saga";
import { getLogger } from "@/framework/log/getLogger";
import { homePagePopUpRegistry } from "@/framework/registries";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { serializeError } from "@/net/serializeError";
import { jovAlert } from "@/src/components/jovAlert";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import { getNewReadStateObj } from "@/src/shared/customer/newMarks";
import { getCustomerState, setCustomerState } from "@/src/shared/customer/services/muleCustStateService";
import { showCommonError } from "@/src/shared/messages/showCommonError";
import * as actions from "@/src/shared/stepBonus/actions/consentActions";
import { getBonusAlert, getCustKey, getDisclaimerState } from "@/src/shared/stepBonus/selectors";
import type { BonusAlert } from "@/src/shared/stepBonus/types";
import { guarded, latest } from "@/src/utils/guarded";
import { definition } from "../definition";

const logger = getLogger(definition.moduleName);

async function readConsents(key: string): Promise<ConsentDocument> {
  const consents = await getCustomerState(key);
  if (!isPlainObject(consents)) throw new Error("The stored consents aren't an object");
  const { policies } = consents as ConsentDocument;
  // The state uses `error` itself, to mark a failed read.
  const known = omit(consents, ["error"]);
  return Array.isArray(policies) ? { ...known, policies: policies.filter(isPlainObject) } : known;
}

/** Reads the consents into the state. If that fails, returns an empty document, and the state has the error. */
export function* fetchVhisDisclaimerState() {
  const before = yield* select(getDisclaimerState);
  try {
    const consents = yield* call(readConsents, yield* select(getCustKey));
    const known = yield* select(getDisclaimerState);
    // Ignore this reply if a consent was stored meanwhile. The reply may lack that consent, which would then be lost
    // when the next one is stored.
    if (known !== before && !known.error) return known;
    yield* put(actions.fetchVhisDisclaimStateSuccess(consents));
    return consents;
  } catch (error) {
    const failure = serializeError(error);
    logger.error(`Fetch consents error: ${JSON.stringify(failure)}`);
    yield* put(actions.fetchVhisDisclaimStateFailure(failure));
    return {};
  }
}

function* resetVhisDisclaimerState() {
  try {
    yield* call(setCustomerState, yield* select(getCustKey), {});
    yield* put(actions.resetVhisDisclaimStateSuccess({}));
    yield* put(actions.fetchVhisDisclaimStateSuccess({}));
  } catch (error) {
    yield* put(actions.resetVhisDisclaimStateFailure({ errorCode: serializeError(error) }));
  }
}

/** Shows an error with its code, which the customer can tell the hotline. */
function showDisclaimerAlert(alert: BonusAlert | "", code: string): Promise<void> | void {
  if (!alert) return showCommonError(code);
  jovAlert(alert.title, `${alert.content ?? ""}\n(${code})`, [{ text: alert.error }], { cancelable: false }, true);
}

/** Shows nothing while the app is locked: somebody else may be holding the phone. */
function* errorHandlingDisclaimer({ payload }: ReturnType<typeof actions.putVhisDisclaimStateFailure>) {
  if (!(yield* select(getIsUnlocked))) return;
  yield* call(showDisclaimerAlert, yield* select(getBonusAlert), payload?.errorCode ?? "");
}

/** Stores that the customer has closed the introduction, so it won't open again. Then the next pop-up can open. */
function* onClosedJovGoalDisclaimer() {
  homePagePopUpRegistry.setJourneyEnded(definition.moduleName);
  yield* put(updateReadState(getNewReadStateObj(yield* select(getCustKey), true, 1)));
}

export function* vhisDisclaimerSaga() {
  yield* takeLatest(actions.putVhisDisclaimStateFailure, guarded(errorHandlingDisclaimer));
  yield* latest(actions.onCloseDisclaimer, onClosedJovGoalDisclaimer);
  yield* latest(actions.resetVhisDisclaimStateRequest, resetVhisDisclaimerState);
}
