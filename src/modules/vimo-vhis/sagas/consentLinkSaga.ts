// Handles links that open the step bonus's terms, and links that accept them.
import { call, delay, put, race, select, take, takeEvery, takeLatest } from "typed-redux-saga";
import { FETCH_USER_CONFIG_FROM_SERVER_REQUEST } from "@/framework/actionTypes";
import { type DeepLinkParts, deepLinkParse } from "@/framework/deepLinkParse";
import { dismiss, pop, showModal } from "@/framework/navigation/navigationService";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { getJovId } from "@/net/auth/authSelectors";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { isUntrusted } from "@/net/linkOrigins";
import { openUrl } from "@/platform/links/links";
import { findOpenScreenId, isInModal, isOpenScreen } from "@/platform/navigation/navigation";
import { checkAgreeAktivoTnc, setupAktivoRequest } from "@/src/modules/aktivo-onboarding/actions/aktivoActions";
import { FETCH_POST_LOGIN_CONFIG_ERROR } from "@/src/modules/vimo-login/actions/userActions";
import { FETCH_CUSTOMER_SUCCESS } from "@/src/shared/customer/actions/customerActions";
import { fetchPoliciesFailure, fetchPolicyRequest } from "@/src/shared/policies/actions/policyActions";
import { lineActions } from "@/src/shared/policies/lineActions";
import { putVhisDisclaimStateFailure } from "@/src/shared/stepBonus/actions/consentActions";
import * as selectors from "@/src/shared/stepBonus/selectors";
import type { ConsentRequest } from "@/src/shared/stepBonus/types";
import { getAktivoAgreedTnc } from "@/src/shared/tracker/selectors";
import { sendPostMessageToWebView } from "@/src/shared/webPages/actions/navAction";
import { guarded, queued, whileOnPage } from "@/src/utils/guarded";
import { deepLinkToMultiPolicyTncModal, deepLinkToUpdateDisclaimerAPI } from "../actions/deepLinkActions";
import { getPolicyNames } from "../policyNames";
import { multiPolicyTncScreen, multiTncScreen } from "../screens";
import { putVhisDisclaimerState } from "./putConsentSaga";
import { fetchVhisDisclaimerState } from "./vhisDisclaimerSaga";

type Query = DeepLinkParts["query"];
type ConsentLink = ReturnType<typeof deepLinkToUpdateDisclaimerAPI>;
/** The action with the id of the customer who has accepted. */
type OwnConsent = ConsentLink & { customer: string };

const first = (value?: Query[string]): string => [value].flat()[0] ?? "";

// ---- opening the terms ----

const MAX_WAIT_MS = 5000;

/**
 * Waits for the customer's policies, and returns false if they don't arrive. They may still be loading if the link has
 * waited for the PIN.
 */
function* waitForPolicies() {
  if (!(yield* select(selectors.getAreCustomerPoliciesKnown))) {
    // If the last request failed, nothing else repeats it.
    if (yield* select(selectors.getPostLoginError)) yield* put({ type: FETCH_USER_CONFIG_FROM_SERVER_REQUEST });
    yield* race([take([FETCH_CUSTOMER_SUCCESS, FETCH_POST_LOGIN_CONFIG_ERROR]), delay(MAX_WAIT_MS)]);
  }
  return yield* select(selectors.getAreCustomerPoliciesKnown);
}

/** The terms show the names of the policies, but open without them, too. */
function* loadPolicyNames() {
  const needsNames = (yield* select(selectors.getPoliciesForJoinJovGoal)).length > 0;
  if (!needsNames || (yield* select(getPolicyNames)).size > 0) return;
  yield* put(fetchPolicyRequest("mypolicy"));
  yield* race([take([lineActions("vimo-life").storeFilteredPolicies, fetchPoliciesFailure]), delay(MAX_WAIT_MS)]);
}

/** Returns an error code if the terms can't open, because the customer's policies or consents aren't known. */
function* checkPrerequisites() {
  if (!(yield* waitForPolicies()) || !(yield* select(selectors.getIsGetJovGoalPoliciesSuccess))) return "B0-E0";
  const isKnown = (yield* select(selectors.getIsDisclaimerRead)) && (yield* select(selectors.isGetDisclaimerSuccess));
  if (!isKnown) yield* call(fetchVhisDisclaimerState);
  if (!(yield* select(selectors.isGetDisclaimerSuccess))) return "B0-E1";
  // Makes the tracker check the consents again, in case the home screen couldn't read them.
  yield* put(checkAgreeAktivoTnc());
  return undefined;
}

function* openTerms({ payload }: { payload: { url: string } }) {
  const errorCode = yield* checkPrerequisites();
  if (errorCode) {
    yield* put(putVhisDisclaimStateFailure({ errorCode }));
    return;
  }
  yield* loadPolicyNames();
  const id = first(deepLinkParse(payload.url).query.disclaimer);
  yield* call(showModal, multiPolicyTncScreen, { id, gaFeatureId: id });
}

// ---- the consent ----

const policyNumbersOf = (query: Query): string[] =>
  first(query.policyNumbers)
    .split(",")
    .map((number) => number.trim())
    .filter(Boolean);

const consentOf = (query: Query, version: string, lastUpdateTime: string): ConsentRequest => ({
  policyStates: policyNumbersOf(query).map((policyNumber) => ({
    policyNumber,
    isAcceptedTivaraTnc: true,
    isAcceptedJovGoalTnc: true,
  })),
  version,
  lastUpdateTime,
  isWellness: first(query.isWellness) === "true",
  isAcceptedAktivoTnc: true,
});

/**
 * Opens the page that follows the accepted terms. After the wellness terms, these are the wellness pages. Customers who
 * came from the list of trackers are already back there, so nothing opens. After other terms, the list of trackers
 * opens, if the customer has accepted all terms that they need.
 */
function* openNextPage(query: Query) {
  const language = yield* select(getLanguage);
  if (first(query.isWellness) === "true") {
    if (first(query.isRedirectedFromTrackerList) === "true") return;
    yield* call(openUrl, deepLinkFormat({ host: "aktivo-onboarding", pathname: "/my-wellness" }, language));
  } else if (yield* select(getAktivoAgreedTnc)) {
    yield* call(openUrl, deepLinkFormat(yield* select(selectors.getTrackerListDeepLink), language));
  }
}

const isTermsPage = (componentId: string) =>
  [multiPolicyTncScreen, multiTncScreen].some(({ screenId }) => findOpenScreenId(screenId) === componentId);

/**
 * Closes the terms, even if a link has pushed them onto the stack. Other pages that accept terms only close if they are
 * modals.
 */
async function close(componentId: string): Promise<void> {
  if (isInModal(componentId)) await dismiss(componentId);
  else if (isTermsPage(componentId)) await pop(componentId);
}

function* putConsent({ customer, payload: { componentId, url, lastUpdateTime } }: OwnConsent) {
  // Another customer may have signed in while this consent waited for the one before.
  if ((yield* select(getJovId)) !== customer) return;
  const { query } = deepLinkParse(url);
  const version = yield* select(selectors.getVhisDisclaimerVersion);
  const isStored = yield* call(putVhisDisclaimerState, consentOf(query, version, lastUpdateTime));
  // While the app is locked, nothing is set up or opened. The next visit to the home screen sets up the tracker.
  if (!(yield* select(getIsUnlocked))) return;
  if (isStored) {
    yield* put(setupAktivoRequest());
    // Tells the web page behind the terms, which may still offer to join.
    yield* put(sendPostMessageToWebView({ type: "UPDATE_CONSENT_SUCCESS" }));
  }
  // Opens nothing else if the customer has closed the page meanwhile, or the app was locked in between.
  if (componentId && !isOpenScreen(componentId)) return;
  yield* call(close, componentId);
  if (isStored) yield* openNextPage(query);
}

/** There is only one queue for the whole process, because a consent continues while the app is locked. */
const putQueuedConsent = queued(putConsent);

/** Only the customer can accept terms, so untrusted links just open them. */
function* acceptTerms(action: ConsentLink) {
  const { componentId, url, origin } = action.payload;
  if (isUntrusted(origin)) yield* put(deepLinkToMultiPolicyTncModal(componentId, url, origin));
  else yield* putQueuedConsent({ ...action, customer: yield* select(getJovId) });
}

export function* consentLinkSaga() {
  yield* takeEvery(deepLinkToUpdateDisclaimerAPI, guarded(acceptTerms));
  yield* takeLatest(deepLinkToMultiPolicyTncModal, whileOnPage(openTerms));
}
