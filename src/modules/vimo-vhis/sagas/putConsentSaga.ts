// Stores what the customer has accepted, and enrols their policies. This must finish even if the app is locked
// meanwhile: for a policy that is enrolled without a stored consent, the app would ask the customer again. So never use
// `take` here, since the lock ends all sagas that wait for an action.
import { call, put, select } from "typed-redux-saga";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { LOGGED_OUT } from "@/net/duVirFetchWithToken";
import { serializeError } from "@/net/serializeError";
import { aktivoLog } from "@/src/modules/aktivo-onboarding/actions/tivaraAction";
import { setCustomerState } from "@/src/shared/customer/services/muleCustStateService";
import { showOnHome } from "@/src/shared/messages/showOnHome";
import * as actions from "@/src/shared/stepBonus/actions/consentActions";
import { getAcceptedPolicies, getUpdateCustomerStatePayload } from "@/src/shared/stepBonus/consentDocument";
import * as selectors from "@/src/shared/stepBonus/selectors";
import type { ConsentRequest } from "@/src/shared/stepBonus/types";
import { getAktivoUpdateProfilePath } from "@/src/shared/tracker/configSelectors";
import { enrolPolicies, updateTrackerProfile } from "../services/enrolmentService";
import { fetchVhisDisclaimerState } from "./vhisDisclaimerSaga";
import "../texts";

class ConsentFailure extends Error {
  readonly status?: number;

  constructor(
    readonly code: string,
    override readonly cause?: unknown,
  ) {
    super(code);
    this.status = serializeError(cause).status;
  }

  get errorCode(): string {
    return this.status ? `${this.code}-${this.status}` : this.code;
  }
}

/** Runs a request. If it fails, the consent fails with this error code. */
async function step<T>(code: string, work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (failure) {
    throw new ConsentFailure(code, failure);
  }
}

/**
 * Returns the state from which the new consents are built. Throws if a part of it is missing: the consents for other
 * policies would then be lost.
 */
function* readCompleteState() {
  const isKnown =
    (yield* select(selectors.getIsGetJovGoalPoliciesSuccess)) && (yield* select(selectors.getAreCustomerPoliciesKnown));
  if (!isKnown) throw new ConsentFailure("B0-E0");
  if (!(yield* select(selectors.getIsDisclaimerRead))) yield* call(fetchVhisDisclaimerState);
  if (!(yield* select(selectors.isGetDisclaimerSuccess))) throw new ConsentFailure("B0-E1");
  return yield* select((state: RootState) => state);
}

function* enrol(state: RootState, request: ConsentRequest) {
  const listed = getAcceptedPolicies(state, request);
  const joins = !request.isWellness && request.isAcceptedAktivoTnc;
  const policies = listed.filter((policy) => policy.isAcceptedJovGoalTnc && policy.isAcceptedTivaraTnc);
  if (!joins || policies.length === 0) return;
  const answers = yield* call(() => step("B2-E0", () => enrolPolicies(selectors.getBonusApiUrl(state), policies)));
  const unexpected = answers.find(({ status }) => status !== 200);
  if (!unexpected) return;
  yield* put(aktivoLog({ code: "B2-E0", ...unexpected }));
  throw new ConsentFailure("B2-E0", unexpected);
}

function* storeConsent(state: RootState, document: object) {
  try {
    yield* call(() => step("B3-E1", () => setCustomerState(selectors.getCustKey(state), document)));
  } catch (failure) {
    const { status } = failure as ConsentFailure;
    yield* put(aktivoLog({ code: "B3-E1", url: selectors.getSetCustomerStateUrl(state), status }));
    throw failure;
  }
}

function* accept(request: ConsentRequest) {
  const state = yield* readCompleteState();
  const document = getUpdateCustomerStatePayload(state, request);
  const { isAcceptedAktivoTnc, isWellness, lastUpdateTime } = request;

  if (isAcceptedAktivoTnc && !selectors.getDisclaimerState(state).isAcceptedAktivoTnc) {
    const url = getAktivoUpdateProfilePath(state);
    yield* call(() => step("B1-E0", () => updateTrackerProfile(url, lastUpdateTime)));
  }
  yield* enrol(state, request);
  if (!isAcceptedAktivoTnc && (isWellness || getAcceptedPolicies(state, request).length === 0)) return;
  yield* storeConsent(state, document);
  yield* put(actions.putVhisDisclaimStateSuccess(document));
  yield* put(actions.fetchVhisDisclaimStateSuccess(document));
}

/**
 * Reports the failure to the customer. If the app is locked, somebody else may be holding the phone, so the message
 * waits for the PIN.
 */
function* reportFailure(errorCode: string) {
  yield* put(actions.putVhisDisclaimStateFailure({ errorCode }));
  if (yield* select(getIsUnlocked)) return;
  yield* call(showOnHome, () => {
    const state = store.getState();
    const title = selectors.getMultiPolicyTnc(state).title?.[getLanguage(state)] ?? "";
    return { title, message: `${t("UI_VHIS_CONSENT_LOST")}\n(${errorCode})` };
  });
}

/** Returns true if everything was stored. Otherwise the customer sees an error, unless they have signed out. */
export function* putVhisDisclaimerState(request: ConsentRequest) {
  yield* put(actions.setIsStoringConsent(true));
  try {
    yield* accept(request);
    return true;
  } catch (error) {
    const failure = error instanceof ConsentFailure ? error : new ConsentFailure("", error);
    if (failure.cause !== LOGGED_OUT) yield* reportFailure(failure.errorCode);
    return false;
  } finally {
    yield* put(actions.setIsStoringConsent(false));
  }
}
