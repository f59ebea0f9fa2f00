import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getReqHeaderXRequestedWith } from "@/framework/system/systemConfigSelectors";
import { getPageToken } from "@/net/auth/renewTokenForPage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";

const config = (state: RootState) => state["contact-center"]?.config;

export const getContactCenterDeepLink = (state: RootState) => config(state)?.contactCenterDeeplink ?? "";
export const getContactCenterDeepLinkAlias = (state: RootState) => config(state)?.contactCenterDeeplinkAlias ?? "";

export const getContactCenterDeepLinkAliasUrl = (state: RootState): string =>
  deepLinkFormat(getContactCenterDeepLinkAlias(state), getLanguage(state));

export const getContactCenterDeepLinkUrl = (state: RootState): string =>
  fillDeepLink(getContactCenterDeepLink(state), getLanguage(state), {
    token: getPageToken(state),
    reqHeaderXRequestedWith: getReqHeaderXRequestedWith(state),
  });
