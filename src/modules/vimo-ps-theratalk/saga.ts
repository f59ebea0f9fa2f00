// Opens the teletherapy site, which gets the customer's token and policy.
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
import { readLinkTexts } from "@/src/utils/overlayLinks";
import { getTrustedHosts } from "./definition";
import { theraTalkWebView } from "./screen";

const link = partnerLink("vimo-ps-theratalk", "DEEPLINK_TO_THERA_TALK_WEBVIEW");
export const deepLinkToTheraTalk = link.request;

/** Customers without a group policy for this service all have the same id. */
const getPolicyId = (state: RootState): string =>
  getCustomerPolicies(state).find(({ entityCode, features }) => entityCode === "DOD" && features?.includes("theratalk"))
    ?.policyNumber ?? "LifeandPnCpolicyholder";

function* openTheraTalk({ componentId, url, origin }: FollowedLink) {
  if (isUntrusted(origin)) throw new Error("Untrusted links can't choose where the customer's token is sent");
  const { query } = deepLinkParse(url);
  const {
    refreshTokenUrl = "",
    url: entry = "",
    theraTalkEnv: env,
  } = readLinkTexts(url, ["refreshTokenUrl", "url", "theraTalkEnv"]);
  checkDestinations([refreshTokenUrl, entry], yield* select(getTrustedHosts));

  const token = yield* call(fetchAccessToken, refreshTokenUrl);
  // Read the state only now: while a token is being renewed, the customer's id may be missing.
  const state = yield* select();
  const visitor = { userId: getGuid(state), policyId: getPolicyId(state), token, lang: getLanguage(state), env };
  const request = { method: "POST", headers: parseHeaders(query), body: JSON.stringify(visitor) };
  const reply = yield* call(fetchWithTimeout, entry, request);
  // If the partner has redirected the request, its page is shown even after an error, since it explains the error.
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

function* showFailure() {
  yield* spawn(showCommonError);
}

export function* deeplinkSaga() {
  yield* takeLatest(link.request, whileOnPage(linkHandler(link, openTheraTalk, showFailure)));
}
