// The two partners of the health programme. Each gets the customer's token in its own way.
import { call, type SagaGenerator } from "typed-redux-saga";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { getGuid } from "@/net/auth/tokenClaims";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { fetchWithTimeout } from "@/net/fetchWithTimeout";
import { objectToParams } from "@/net/formUrlEncoded";
import { canOpenUrl, openUrl } from "@/platform/links/links";
import { openSecretLink } from "@/src/shared/links/openSecretLink";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { cdpWebView } from "./screen";

interface CdpLink {
  url: string;
  /** The second part of the link's `redirectTarget`, after the partner's name. */
  action: string;
  label?: string;
  downloadUrl?: string;
  cdpEnv?: string;
}

/** Opens the partner's app, or its website in a modal. If the app isn't installed, opens the address to download it. */
function* deeplinkToVava({ url, label = "", downloadUrl = "", cdpEnv = "" }: CdpLink, token: string) {
  if (!url.startsWith("http")) {
    const hasApp = yield* call(() => canOpenUrl(url).catch(() => false));
    yield* call(() => openUrl(hasApp ? url : downloadUrl, "app"));
    return;
  }
  const state = store.getState();
  const lang = getLanguage(state);
  const visitor = { userId: getGuid(state), lang, env: cdpEnv, channel: "apps", vimo_token: token };
  const page = {
    webViewUrl: `${url}?vimo=${token}&lang=${lang}`,
    httpMethod: "POST",
    requestBody: objectToParams(visitor),
    headers: { "Content-Type": "application/x-www-form-urlencoded" },
    isModal: true,
    isHideBottomTabs: true,
    isFloatingActionButtonVisible: true,
    isHideTopbarCloseButton: true,
    label,
  };
  // No `componentId`, since a modal covers any screen.
  yield* call(() => showWebView("", cdpWebView, page, "app"));
}

/** Sends the token to the partner, whose response redirects to a page for this customer. Opens that page. */
function* openPartnerOauthRedirect({ url, action, label }: CdpLink, token: string) {
  const locale = getLanguage(store.getState()) === "en" ? "en" : "zh-hk";
  const reply = yield* call(fetchWithTimeout, url, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ access_token: token, locale, action }),
  });
  if (![200, 302].includes(reply.status) || !reply.url) throw reply;
  const page = { host: "vimo-webview", query: { url: reply.url, isHideBottomTabs: "true", label } };
  yield* call(openSecretLink, deepLinkFormat(page));
}

interface Partner {
  errorCode: string;
  open(link: CdpLink, token: string): SagaGenerator<void>;
}

/** The partners that the app can open, by name. For any other, it only fetches a token. */
export const partners: ReadonlyMap<string, Partner> = new Map([
  ["vava", { errorCode: "CDP-DR02", open: deeplinkToVava }],
  ["mixcare", { errorCode: "CDP-MX02", open: openPartnerOauthRedirect }],
]);

export const UNKNOWN_PARTNER = "CDP-E02";
