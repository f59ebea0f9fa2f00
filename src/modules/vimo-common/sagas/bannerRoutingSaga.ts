// Opens the page of a pressed banner.
import { call, select, spawn, takeLatest } from "typed-redux-saga";
import { getLanguage } from "@/framework/system/getLanguage";
import { logger } from "@/framework/system/logger";
import { getSystemDomain } from "@/framework/system/systemConfigSelectors";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { getPageToken, renewTokenForPage } from "@/net/auth/renewTokenForPage";
import { fillAddress } from "@/net/fillAddress";
import { fillDeepLink } from "@/net/fillDeepLink";
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { configuredOrigin } from "@/net/linkOrigins";
import { serializeError } from "@/net/serializeError";
import { openUrl } from "@/platform/links/links";
import { getPromoCode } from "@/platform/vendors/content";
import { getPersistCmsProfile } from "@/src/shared/identity/selectors";
import * as settings from "@/src/shared/messages/bannerSettings";
import { showCommonError } from "@/src/shared/messages/showCommonError";
import { whileOnPage } from "@/src/utils/guarded";
import { openConfiguredLink } from "@/src/utils/openConfiguredLink";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { deeplinkToBannerRouting } from "../actions/bannerRoutingActions";
import {
  type BannerRoute,
  type BannerRoutingLink,
  chooseBannerRoute,
  getShops,
  readBannerLink,
} from "../chooseBannerRoute";
import { fetchECommToken, fetchFunnelLink, isShopAddress } from "../services/shopService";

type Request = ReturnType<typeof deeplinkToBannerRouting>["payload"];

// ---- the shop ----

function* findPromoCode({ promoCode = "", bannerPrismicId }: BannerRoutingLink) {
  if (promoCode || !bannerPrismicId) return promoCode;
  const tags = (yield* select(getPersistCmsProfile)) ?? [];
  const query = getPromoCode({ tags, lang: yield* select(getLanguage), bannerId: bannerPrismicId });
  const document = yield* call(() => query.call());
  return document?.data.code ?? "";
}

function* openSalesPage(shop: string, banner: BannerRoutingLink, { url, origin }: Request) {
  if (!isShopAddress(shop)) throw new Error("The banner's address isn't on the shop's host");
  const token = yield* call(fetchECommToken);
  const page = yield* call(fetchFunnelLink, shop, token, banner);
  const template = yield* select(settings.getBannerWebViewDeepLink);
  // The template's own texts are always in English.
  const link = fillDeepLink(template, "en", { url: page, label: banner.label });
  yield* call(openUrl, link, configuredOrigin(url, origin));
}

/** Opens the page with the shop's questions. It then opens the banner's link again, with the customer's answers. */
function* openQuestions({ promoCode, landingUrl, label = "" }: BannerRoutingLink, request: Request) {
  const language = yield* select(getLanguage);
  const url = fillAddress(yield* select(settings.getVhisIntermediaryPageLink), { language });
  const back = fillDeepLink(yield* select(settings.getBannerRoutingDeepLink), language, { promoCode, landingUrl });
  const values = { url, label, "urlChangeMonitor.deepLink": back };
  yield* openConfiguredLink(yield* select(settings.getVhisWebViewDeepLink), request, values);
}

// ---- other pages ----

function* openTopUp({ label = "", ...banner }: BannerRoutingLink, request: Request) {
  const { policyNumber, entityCode, certificateNumber, dependentNumber } = banner;
  const path = fillAddress(yield* select(settings.getTopUpLink), {
    language: yield* select(getLanguage),
    policyNumber,
    entityCode,
    certificateNumber,
    dependentNumber,
  });
  const url = /^http/i.test(path) ? path : (yield* select(getSystemDomain)) + path;
  yield* call(renewTokenForPage);
  const token = isTrustedAddress(url) ? yield* select(getPageToken) : "";
  // Fill in the token first. The other values may contain the text "${token}", which must not be replaced.
  yield* openConfiguredLink(yield* select(settings.getTopUpDeepLink), request, { token, url, label });
}

/** Adds a missing slash. Without it, a path such as ".evil.example" would change the domain. */
const joinPath = (domain: string, path: string): string => `${domain.replace(/\/$/, "")}/${path.replace(/^\//, "")}`;

function* openPage({ landingUrl = "", label = "" }: BannerRoutingLink, request: Request) {
  const isWebAddress = /^http/i.test(landingUrl);
  if (/^[a-z]+:\/\//i.test(landingUrl) && !isWebAddress) {
    return yield* call(openIfPossible, landingUrl, request.origin);
  }
  const url = isWebAddress ? landingUrl : joinPath(yield* select(settings.getCorpWebDomain), landingUrl);
  yield* openConfiguredLink(yield* select(settings.getDetailWebViewDeepLink), request, { url, label });
}

// ---- the choice of the page ----

function* openBanner(banner: BannerRoutingLink, request: Request) {
  // While the app is locked, somebody else may be holding the phone. So only pages without customer data open.
  const isUnlocked = yield* select(getIsUnlocked);
  const route: BannerRoute = isUnlocked ? chooseBannerRoute(banner, yield* select(getShops)) : { to: "page" };
  if (route.to === "page") return yield* openPage(banner, request);
  if (route.to === "topUp") return yield* openTopUp(banner, request);
  const withCode = { ...banner, promoCode: yield* findPromoCode(banner) };
  if (route.to === "salesPage") yield* openSalesPage(route.shop, withCode, request);
  else yield* openQuestions(withCode, request);
}

function* routeBanner({ payload }: ReturnType<typeof deeplinkToBannerRouting>) {
  const banner = readBannerLink(payload.url);
  if (!banner.landingUrl) return;
  try {
    yield* openBanner(banner, payload);
  } catch (error) {
    logger.error(`Can't open a banner: ${JSON.stringify(serializeError(error))}`);
    yield* spawn(showCommonError);
  }
}

export function* bannerRoutingSaga() {
  yield* takeLatest(deeplinkToBannerRouting, whileOnPage(routeBanner));
}
