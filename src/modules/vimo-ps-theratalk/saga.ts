// Leads to the teletherapy site. It learns who comes, and from which policy.
import { call, select, spawn, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import type { FollowedLink } from "@/framework/withLink";
import { getGuid } from "@/net/auth/tokenClaims";
import { fetchWithTimeout } from "@/net/fetchWithTimeout";
import { parseHeaders } from "@/net/headers";
import { isUntrusted } from "@/net/linkOrigins";
import { getCustomerPolicies } from "@/src/shared/customer/selectors";
import { showCommonError } from "@/src/shared/messages/showCommonError";
import { checkDestinations, fetchAccessToken } from "@/src/shared/partners/exchangeToken";
import { partnerLink } from "@/src/shared/partners/partnerLinks";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonFlags, webViewProps } from "@/src/shared/webPages/webViewProps";
import { linkHandler } from "@/src/utils/createLinkActions";
import { whileOnPage } from "@/src/utils/guarded";
import { readTexts } from "@/src/utils/overlayLinks";
import { getTrustedHosts } from "./definition";
import { theraTalkWebView } from "./screen";

const link = partnerLink("vimo-ps-theratalk", "DEEPLINK_TO_THERA_TALK_WEBVIEW");
export const deepLinkToTheraTalk = link.request;

/** Who has no group policy with this service comes as any other customer. */
const getPolicyId = (state: RootState): string =>
  getCustomerPolicies(state).find(({ entityCode, features }) => entityCode === "DOD" && features?.includes("theratalk"))
    ?.policyNumber ?? "LifeandPnCpolicyholder";

function* openTheraTalk({ componentId, url, origin }: FollowedLink) {
  if (isUntrusted(origin)) throw new Error("A stranger's link can't say where the customer's token goes");
  const { query } = deepLinkParse(url);
  const {
    refreshTokenUrl = "",
    url: entry = "",
    theraTalkEnv: env,
  } = readTexts(url, ["refreshTokenUrl", "url", "theraTalkEnv"]);
  checkDestinations([refreshTokenUrl, entry], yield* select(getTrustedHosts));

  const token = yield* call(fetchAccessToken, refreshTokenUrl);
  // Before, a renewal may have left the customer without an id.
  const state = yield* select();
  const visitor = { userId: getGuid(state), policyId: getPolicyId(state), token, lang: getLanguage(state), env };
  const request = { method: "POST", headers: parseHeaders(query), body: JSON.stringify(visitor) };
  const reply = yield* call(fetchWithTimeout, entry, request);
  // Who is led to another address finds a page there, if only one that explains the failure.
  if (reply.status >= 400 && reply.url === entry) throw reply;
  const props = webViewProps(query, [...commonFlags, "label", "injectJs"]);
  yield* call(
    showWebView,
    componentId,
    theraTalkWebView,
    { ...props, webViewUrl: reply.url, httpMethod: "GET" },
    origin,
  );
}

function* tellFailure() {
  yield* spawn(showCommonError);
}

export function* deeplinkSaga() {
  yield* takeLatest(link.request, whileOnPage(linkHandler(link, openTheraTalk, tellFailure)));
}
