// Opens the lucky draw. Its site gets a ticket for this customer.
import { call, put, select, spawn, takeLatest } from "typed-redux-saga";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { isRefusal } from "@/net/isRefusal";
import { configuredOrigin } from "@/net/linkOrigins";
import { uuid } from "@/platform/crypto/uuid";
import { canOpenUrl } from "@/platform/links/links";
import { openSecretLink } from "@/src/shared/links/openSecretLink";
import { showPartnerError } from "@/src/shared/partners/showPartnerError";
import { latest, whileOnPage } from "@/src/utils/guarded";
import { openIfPossible } from "@/src/utils/openIfPossible";
import * as draw from "./definition";

function* openLuckydrawDisclaimer({ payload }: ReturnType<typeof draw.deepLinkToLuckydrawDisclaimer>) {
  const link = deepLinkFormat(yield* select(draw.getLuckydrawDisclaimerDeeplink));
  if (link) openIfPossible(link, configuredOrigin(payload.url, payload.origin));
}

async function requestTicket(url: string): Promise<string> {
  const headers = { "x-jovhk-msgid": uuid() };
  const reply = await duVirFetchWithToken(url, { method: "GET", headers }, undefined, isRefusal);
  if (reply.status !== 200) throw reply;
  const { retrieveLuckyDrawResponse } = (await reply.json()) as { retrieveLuckyDrawResponse?: { authToken?: string } };
  if (!retrieveLuckyDrawResponse?.authToken) throw new Error("The lucky draw returned no ticket");
  return retrieveLuckyDrawResponse.authToken;
}

/** Returns undefined if the link has no request body for the ticket. */
function landingLink(link: string | LinkTemplate | undefined, ticket: string): LinkTemplate | undefined {
  if (typeof link !== "object" || typeof link.query?.requestBody !== "string") return undefined;
  const requestBody = link.query.requestBody.replace("${luckydrawToken}", () => ticket);
  return { ...link, query: { ...link.query, requestBody } };
}

function* openDraw(ticket: string) {
  const configured = yield* select(draw.getLuckydrawLandingEndpoint);
  const landing = landingLink(configured, ticket);
  if (!landing) {
    const reason = `Failed to redirect XGate Luckydraw - deeplink | ${JSON.stringify(configured)}`;
    yield* put(draw.redirectToXGateLuckydrawFailure(new Error(reason)));
    yield* spawn(showPartnerError, yield* select(draw.getRedirectErrorMessage));
    return;
  }
  const link = deepLinkFormat(landing, yield* select(getLanguage));
  if (yield* call(canOpenUrl, link)) yield* call(openSecretLink, link);
}

function* redirectToXGateLuckydraw() {
  const url = (yield* select(draw.getLuckydrawTokenEndpoint)).replaceAll(
    /\$\{language\}/gi,
    yield* select(getLanguage),
  );
  yield* put(draw.fetchLuckydrawTokenStart());
  let ticket: string;
  try {
    if (!url) throw new Error("Luckydraw token endpoint is empty.");
    ticket = yield* call(requestTicket, url);
  } catch (error) {
    yield* put(draw.fetchLuckydrawTokenFailure(error));
    if (url) yield* spawn(showPartnerError, yield* select(draw.getRedirectErrorMessage));
    return;
  }
  yield* put(draw.fetchLuckydrawTokenSuccess({ luckydrawToken: ticket }));
  yield* openDraw(ticket);
}

export function* deepLinkSaga() {
  yield* latest(draw.deepLinkToLuckydrawDisclaimer, openLuckydrawDisclaimer);
  yield* takeLatest(draw.deepLinkToXGateLuckydraw, whileOnPage(redirectToXGateLuckydraw));
}
