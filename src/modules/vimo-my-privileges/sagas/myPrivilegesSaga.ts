// Lays out the partners' pages after the sign-in, and brings them what the services know of the customer.
import { call, put, select, takeLatest } from "typed-redux-saga";
import { PAGE_LOADED, PAGE_LOADING } from "@/framework/actionTypes";
import { popToRoot } from "@/framework/navigation/navigationService";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { actionRegistry, myPrivilegesRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { plainFailure } from "@/net/plainFailure";
import { showCommonError } from "@/src/modules/vimo-common/showCommonError";
import { guarded, whilePresent } from "@/src/utils/guarded";
import * as privileges from "../actions/myPrivilegesActions";
import { CardView, DetailsView } from "../components/lateViews";
import { LOG_TYPE_NAME_MY_PRIVILEGES_STAGE_API, logger } from "../log";
import { CDP_MODULE_NAME } from "../privilegesSource";
import { getSections } from "../selectors";
import * as service from "../services/privilegesService";

/** Cards that were registered before a failure stay. */
function* registerPrivilegesViews({ screenIds }: ReturnType<typeof privileges.registerPrivilegeViews>) {
  try {
    const state = store.getState();
    for (const id of getSections(state).flatMap(({ additionalCards = [] }) => additionalCards)) {
      myPrivilegesRegistry.register(id, id, CardView, null, screenIds);
    }
    const modules = actionRegistry.getActionByName("getMyPrivilegesModules")?.(state);
    if (!Array.isArray(modules)) throw new Error("No list of partner services");
    for (const { moduleName, featureId } of modules) {
      myPrivilegesRegistry.register(moduleName, featureId, CardView, DetailsView, screenIds);
    }
  } catch (error) {
    yield* put(privileges.registrationFailed(plainFailure(error)));
  }
}

function* loadSubmittedForms() {
  try {
    yield* put(privileges.updateSubmittedForm(yield* call(service.fetchSubmittedForms)));
  } catch {
    yield* put(privileges.updateSubmittedForm({ sportsPaOfferForm: 0 }));
  }
}

/** Only where the customer still has that page open. */
function* showErrorMessage(moduleName: string, code: string) {
  const isOpen = () => ScreenIdStack.getCurrentScreenId().endsWith(`/${moduleName}`);
  if (!isOpen()) return;
  yield* call(showCommonError, code);
  if (isOpen()) yield* call(popToRoot, yield* select(getComponentId));
}

function* loadPurchaseStatus(moduleName: string) {
  try {
    yield* put(privileges.updateDetailsPageInfo(moduleName, yield* call(service.fetchPurchaseStatus)));
  } catch (error) {
    const failure = plainFailure(error);
    logger.info(JSON.stringify(failure), LOG_TYPE_NAME_MY_PRIVILEGES_STAGE_API);
    yield* call(showErrorMessage, moduleName, String(failure.code ?? "CDP-DR02"));
  }
}

function* loadDetailsPageInfo({ payload: { moduleName } }: ReturnType<typeof privileges.fetchDetailsPageInfo>) {
  yield* put({ type: PAGE_LOADING });
  try {
    if (moduleName === CDP_MODULE_NAME) yield* call(loadPurchaseStatus, moduleName);
  } finally {
    yield* put({ type: PAGE_LOADED });
  }
}

function* loadReferral({ payload: { featureId } }: ReturnType<typeof privileges.fetchReferralStateRequest>) {
  try {
    const response = yield* call(service.fetchReferral, featureId);
    yield* put(privileges.fetchReferralStateSuccess({ response, featureId }));
  } catch (error) {
    yield* put(privileges.fetchReferralStateFailure({ ...plainFailure(error), featureId }));
  }
}

export function* myPrivilegesSaga() {
  yield* takeLatest(privileges.REGISTER_PRIVILEGES_VIEWS, guarded(registerPrivilegesViews));
  yield* takeLatest(privileges.myPrivilegesGetCustomerState, whilePresent(loadSubmittedForms));
  yield* takeLatest(privileges.fetchDetailsPageInfo, whilePresent(loadDetailsPageInfo));
  yield* takeLatest(privileges.fetchReferralStateRequest, whilePresent(loadReferral));
}
