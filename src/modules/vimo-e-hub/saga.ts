import { call, delay, put, race, select, spawn, take, takeEvery, takeLatest } from "typed-redux-saga";
import { navigate } from "@/framework/navigation/navigationService";
import { getLanguage } from "@/framework/system/getLanguage";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { isRefusal } from "@/net/isRefusal";
import { uuid } from "@/platform/crypto/uuid";
import { getFeatures } from "@/src/modules/vimo-partners/selectors";
import { FETCH_CUSTOMER_FAILURE, FETCH_CUSTOMER_SUCCESS } from "@/src/shared/customer/actions/customerActions";
import { getCustomerFeatures, getIsCustomerStateReady } from "@/src/shared/customer/selectors";
import { showCommonError } from "@/src/shared/messages/showCommonError";
import {
  fetchEhubPayload,
  fetchPayloadFailed,
  fetchPayloadRequest,
  fetchPayloadSuccess,
} from "@/src/shared/partners/actions/ehubActions";
import {
  getEHubAuthTokenAPIEndpoint,
  getEHubAuthTokenParamName,
  getPageConfig,
  getTitle,
} from "@/src/shared/partners/selectors";
import { latest, latestPerPayload, whileOnPage, whileUnlocked } from "@/src/utils/guarded";
import { readLinkTexts } from "@/src/utils/overlayLinks";
import { deepLinkToEHubDetailsPageAction, deepLinkToEHubPageAction } from "./actions/deepLinkActions";
import { modulesToRender } from "./modulesToRender";
import { ehubContainer, ehubDetailsContainer } from "./screens/screens";

const MAX_WAIT_MS = 20_000;

function* waitForCustomer() {
  if (yield* select(getIsCustomerStateReady)) return true;
  const [, , isKnown] = yield* race([take(FETCH_CUSTOMER_FAILURE), delay(MAX_WAIT_MS), take(FETCH_CUSTOMER_SUCCESS)]);
  return Boolean(isKnown);
}

/** Waits for the customer's record. Then hands the current cards to the page, which doesn't update them later. */
function* deepLinkToEHubPageSaga({ payload }: ReturnType<typeof deepLinkToEHubPageAction>) {
  if (!(yield* waitForCustomer())) {
    yield* spawn(showCommonError);
    return;
  }
  const state = yield* select();
  const language = getLanguage(state);
  const { arrow, banner, featuresMapping } = getPageConfig(state);
  navigate(payload.componentId, ehubContainer, "", {
    ehubId: "ehub",
    modulesToRender: modulesToRender(getCustomerFeatures(state), getFeatures(state), featuresMapping),
    arrowText: arrow?.text?.[language],
    arrowImage: arrow?.image,
    bannerTitle: banner?.title?.[language],
    bannerDesc: banner?.desc?.[language],
    bannerImage: banner?.smallViewPointImage,
  });
}

function* deepLinkToEHuDetailsPageSaga({ payload }: ReturnType<typeof deepLinkToEHubDetailsPageAction>) {
  const { ehubDetailsId = "" } = readLinkTexts(payload.url, ["ehubDetailsId"]);
  const title = getTitle(yield* select(), ehubDetailsId);
  navigate(payload.componentId, ehubDetailsContainer, title, { ehubDetailsId, gaFeatureId: ehubDetailsId });
}

async function requestToken(url: string): Promise<string> {
  const headers = { "x-jovhk-msgid": uuid() };
  const reply = await duVirFetchWithToken(url, { method: "GET", headers }, undefined, isRefusal);
  if (reply.status !== 200) throw reply;
  const { retrieveEHubResponse } = (await reply.json()) as { retrieveEHubResponse?: { authToken?: string } };
  if (!retrieveEHubResponse?.authToken) throw new Error("The partner's token is missing");
  return retrieveEHubResponse.authToken;
}

/** Fetches a new token at each visit. The partner's site opens even without one. */
function* fetchEHubSSOPayload({ payload: { ehubDetailsId } }: ReturnType<typeof fetchEhubPayload>) {
  const state = yield* select();
  const url = getEHubAuthTokenAPIEndpoint(state, ehubDetailsId).replaceAll(/\$\{language\}/gi, getLanguage(state));
  const authTokenParamName = getEHubAuthTokenParamName(state, ehubDetailsId);
  if (!url || !authTokenParamName) {
    yield* put(fetchPayloadFailed(ehubDetailsId));
    return;
  }
  yield* put(fetchPayloadRequest(ehubDetailsId));
  try {
    const authTokenPayload = yield* call(requestToken, url);
    yield* put(fetchPayloadSuccess(ehubDetailsId, { authTokenPayload, authTokenParamName }));
  } catch {
    yield* put(fetchPayloadFailed(ehubDetailsId));
  }
}

export function* deeplinkSaga() {
  yield* takeLatest(deepLinkToEHubPageAction, whileOnPage(deepLinkToEHubPageSaga));
  yield* latest(deepLinkToEHubDetailsPageAction, deepLinkToEHuDetailsPageSaga);
  yield* takeEvery(fetchEhubPayload, whileUnlocked(latestPerPayload(fetchEHubSSOPayload)));
}
