// Registers the partners' cards and pages after the PIN, and loads the customer's data for them.
import { call, delay, put, race, takeEvery, takeLatest } from "typed-redux-saga";
import { popToRoot } from "@/framework/navigation/navigationService";
import { actionRegistry, myPrivilegesRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { serializeError } from "@/net/serializeError";
import { frontScreenId } from "@/platform/navigation/navigation";
import { rememberPage } from "@/platform/navigation/rememberPage";
import { showCommonError } from "@/src/shared/messages/showCommonError";
import * as privileges from "@/src/shared/offers/actions/myPrivilegesActions";
import { getSections } from "@/src/shared/offers/selectors";
import { guarded, latest, latestPerPayload, whileUnlocked } from "@/src/utils/guarded";
import { cardView, detailsView } from "../lazyViews";
import { LOG_TYPE_NAME_MY_PRIVILEGES_STAGE_API, logger } from "../log";
import { CDP_MODULE_NAME } from "../privilegesSource";
import * as service from "../services/privilegesService";

/** If this fails, the cards that are already registered stay. */
function* registerPrivilegesViews({ screenIds }: ReturnType<typeof privileges.registerPrivilegeViews>) {
  try {
    const state = store.getState();
    for (const id of getSections(state).flatMap(({ additionalCards = [] }) => additionalCards)) {
      myPrivilegesRegistry.register(id, id, cardView, null, screenIds);
    }
    const modules = actionRegistry.getActionByName("getMyPrivilegesModules")?.(state);
    if (!Array.isArray(modules)) throw new Error("The list of partner services is missing");
    for (const { moduleName, featureId } of modules) {
      myPrivilegesRegistry.register(moduleName, featureId, cardView, detailsView, screenIds);
    }
  } catch (error) {
    yield* put(privileges.registrationFailed(serializeError(error)));
  }
}

function* loadSubmittedForms() {
  try {
    yield* put(privileges.updateSubmittedForm(yield* call(service.fetchSubmittedForms)));
  } catch {
    yield* put(privileges.updateSubmittedForm({ sportsPaOfferForm: 0 }));
  }
}

/**
 * Shows the error and closes the page, which is useless without the response. Does nothing if the customer has left the
 * page.
 */
function* showErrorMessage(isHere: () => boolean, code: string) {
  if (!isHere()) return;
  yield* call(showCommonError, code);
  if (isHere()) yield* call(popToRoot, frontScreenId());
}

const MAX_WAIT_MS = 15_000;

function* fetchPurchaseStatus() {
  const { reply } = yield* race({ reply: call(service.fetchPurchaseStatus), end: delay(MAX_WAIT_MS) });
  if (!reply) throw new Error("The request for the purchase status timed out");
  return reply;
}

function* loadPurchaseStatus(moduleName: string) {
  const isHere = rememberPage();
  try {
    yield* put(privileges.updateDetailsPageInfo(moduleName, yield* fetchPurchaseStatus()));
  } catch (error) {
    const failure = serializeError(error);
    logger.info(JSON.stringify(failure), LOG_TYPE_NAME_MY_PRIVILEGES_STAGE_API);
    yield* showErrorMessage(isHere, String(failure.code ?? "CDP-DR02"));
  }
}

/**
 * A loading view covers the page until the customer's purchases are known. Without it, customers who have bought the
 * plan could buy it again.
 */
function* loadDetailsPageInfo({ payload: { moduleName } }: ReturnType<typeof privileges.fetchDetailsPageInfo>) {
  if (moduleName === CDP_MODULE_NAME) yield* loadPurchaseStatus(moduleName);
  yield* put(privileges.fetchDetailsPageInfoEnded(moduleName));
}

function* loadReferral({ payload: { featureId } }: ReturnType<typeof privileges.fetchReferralStateRequest>) {
  try {
    const response = yield* call(service.fetchReferral, featureId);
    yield* put(privileges.fetchReferralStateSuccess({ response, featureId }));
  } catch (error) {
    yield* put(privileges.fetchReferralStateFailure({ ...serializeError(error), featureId }));
  }
}

export function* myPrivilegesSaga() {
  yield* takeLatest(privileges.REGISTER_PRIVILEGES_VIEWS, guarded(registerPrivilegesViews));
  yield* latest(privileges.myPrivilegesGetCustomerState, loadSubmittedForms);
  yield* takeEvery(privileges.fetchDetailsPageInfo, whileUnlocked(latestPerPayload(loadDetailsPageInfo)));
  yield* takeEvery(privileges.fetchReferralStateRequest, whileUnlocked(latestPerPayload(loadReferral)));
}
