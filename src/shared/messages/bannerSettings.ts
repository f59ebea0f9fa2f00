// Settings for the links of banners, and for the shop that some of them open.
import { createSelector } from "@reduxjs/toolkit";
import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getAppBundleId } from "@/framework/system/deviceInfoSelectors";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import { buildSetting } from "@/platform/device/buildSettings";
import type { BannerConfig, CommonConfig } from "./commonTypes";

const config = (state: RootState): CommonConfig => state["vimo-common"]?.config ?? emptyRecord;

const bannerSetting =
  <Key extends keyof BannerConfig, Default>(key: Key, missing: Default) =>
  (state: RootState): NonNullable<BannerConfig[Key]> | Default =>
    config(state).banner?.[key] ?? missing;

const webPage = (query: object): LinkTemplate => ({ host: "vimo-webview", query: { url: "${url}", ...query } });

/** The link that brings the customer from the questions page back to the banner, with their answers. */
export const getBannerRoutingDeepLink = bannerSetting("routingDeepLink", {
  host: "vimo-banner-routing",
  query: {
    promoCode: "${promoCode}",
    dob: "${dob}",
    gender: "${gender}",
    habbit: "${habbit}",
    landingUrl: "${landingUrl}",
    label: "${label}",
  },
});

export const getBannerWebViewDeepLink = bannerSetting("webViewDeepLink", webPage({ isModal: true }));

/** The link that opens a web page with a title. */
export const getDetailWebViewDeepLink = bannerSetting(
  "detailsDeepLink",
  webPage({ label: "${label}", isHideBottomTabs: true }),
);

/** The link to the questions page, which the customer answers before they see the plans. */
export const getVhisWebViewDeepLink = bannerSetting("vhisWebViewDeepLink", {
  host: "vimo-webview/urlChange",
  query: {
    url: "${url}",
    label: "${label}",
    isModal: true,
    "urlChangeMonitor.monitorQuery": "dob;gender;habbit",
    "urlChangeMonitor.isCloseWhenHitQuery": true,
    "urlChangeMonitor.deepLink": "${urlChangeMonitor.deepLink}",
  },
});

export const getTopUpDeepLink = createSelector(
  [bannerSetting("topUpDeepLink", undefined), getAppBundleId],
  (configured, bundleId): string | LinkTemplate =>
    configured ??
    webPage({
      label: "${label}",
      blockLinks: ["https://m.youtube.com"],
      "headers.x-jov-context": "${token}",
      "headers.x-requested-with": bundleId,
    }),
);

export const getAioDomain = bannerSetting("aioDomain", "");
export const getVhisDomain = bannerSetting("vhisDomain", "");
export const getAioFilter = bannerSetting("aioFilter", ["/aio/api"]);
export const getVhisFilter = bannerSetting("vhisFilter", ["/vhis-series"]);
export const getVhisIntermediaryPageLink = bannerSetting("vhisIntermediaryPageLink", "");
export const getECommerceTokenApiKey = bannerSetting("eCommerceTokenApiKey", "");
export const getTopUpLink = bannerSetting(
  "topUpLink",
  "/${language}/duvir/eb/vimo/top-up-journey?policy_number=${policyNumber}&entity_code=${entityCode}&certificate_number=${certificateNumber}&dependentNo=${dependentNumber}",
);

export const getVhisApiLink = (state: RootState): string =>
  config(state).banner?.vhisApiLink ?? buildSetting("VHIS_API_URL");
export const getECommerceTokenApiLink = (state: RootState): string =>
  config(state).banner?.eCommerceTokenApiLink ?? buildSetting("E_COMMERCE_TOKEN_API_URL");
export const getCorpWebDomain = (state: RootState): string =>
  config(state).corpWebDomain ?? `https://${buildSetting("CORPORATE_WEB_DOMAIN")}`;

export const getBannerErrorMessage = bannerSetting("errorMessage", {
  title: { en: "Oops...Something went wrong", zh: "噢！錯誤" },
  content: {
    en: "Sorry, there are some technical connect issues, please try again later.",
    zh: "對不起，出現技術性錯誤。請稍後再試。",
  },
  button: { en: "OK, I will try again later.", zh: "好，稍後再試" },
});
