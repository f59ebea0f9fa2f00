import { createAction } from "@reduxjs/toolkit";
import { call, put, select, takeLatest } from "typed-redux-saga";
import type { FollowedLink } from "@/framework/withLink";
import { isUntrusted } from "@/net/linkOrigins";
import { checkDestinations, fetchAccessToken } from "@/src/shared/partners/exchangeToken";
import { partnerLink } from "@/src/shared/partners/partnerLinks";
import { showPartnerError } from "@/src/shared/partners/showPartnerError";
import { latest, whileOnPage } from "@/src/utils/guarded";
import { readLinkTexts } from "@/src/utils/overlayLinks";
import { getRedirectErrorMessage, getTrustedHosts } from "./definition";
import { partners, UNKNOWN_PARTNER } from "./partners";

const link = partnerLink("vimo-ps-cdp", "DEEPLINK_TO_CDP_THIRD_PARTY");
export const deepLinkToCdp = link.request;

/**
 * Shows an error. Links can dispatch this action, too. Anybody can write such a link, so only a short code is read from
 * it, not a text.
 */
const failure = createAction<{ errorCode?: string; componentId?: string }>(link.failure.type);
const CODE = /^[\w-]{1,20}$/;
export function deepLinkToCdpError(componentId: string, url: string) {
  const { errorCode = "" } = readLinkTexts(url, ["errorCode"]);
  return failure({ componentId, errorCode: CODE.test(errorCode) ? errorCode : undefined });
}

const KEYS = ["redirectTarget", "refreshTokenUrl", "url", "label", "downloadUrl", "cdpEnv"];

function* openPartner(followed: FollowedLink, kind: string, action: string) {
  if (!kind || isUntrusted(followed.origin)) throw new Error("The link is untrusted or names no partner");
  const { url = "", refreshTokenUrl = "", ...rest } = readLinkTexts(followed.url, KEYS);
  const tokenUrl = refreshTokenUrl.replace("{serviceProvider}", () => encodeURIComponent(kind));
  const partner = partners.get(kind);
  const isApp = kind === "vava" && url !== "" && !url.startsWith("http");
  checkDestinations(partner && !isApp ? [tokenUrl, url] : [tokenUrl], yield* select(getTrustedHosts));
  const token = yield* call(fetchAccessToken, tokenUrl);
  if (partner) yield* partner.open({ ...rest, url, action }, token);
}

/** The link's `redirectTarget` is "<partner>/<action>", in upper or lower case. */
function* deepLinkToCdpApp({ payload }: ReturnType<typeof link.request>) {
  const { redirectTarget = "" } = readLinkTexts(payload.url, KEYS);
  const [kind = "", action = ""] = redirectTarget.toLowerCase().split("/");
  try {
    yield* openPartner(payload, kind, action);
    yield* put(link.success());
  } catch {
    yield* put(failure({ errorCode: partners.get(kind)?.errorCode ?? UNKNOWN_PARTNER }));
  }
}

function* displayErrorAlert({ payload }: ReturnType<typeof failure>) {
  yield* call(showPartnerError, yield* select(getRedirectErrorMessage), payload.errorCode || UNKNOWN_PARTNER);
}

export function* deeplinkSaga() {
  yield* takeLatest(link.request, whileOnPage(deepLinkToCdpApp));
  yield* latest(failure, displayErrorAlert);
}
