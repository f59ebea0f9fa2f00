import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getReqHeaderXRequestedWith } from "@/framework/system/systemConfigSelectors";
import { getToken } from "@/net/auth/authSelectors";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import { getCustomersState } from "@/src/shared/webPages/selectors";

const config = (state: RootState) => state["contact-center"]?.config;

export const getContactCenterDeepLink = (state: RootState) => config(state)?.contactCenterDeeplink ?? "";
export const getContactCenterDeepLinkAlias = (state: RootState) => config(state)?.contactCenterDeeplinkAlias ?? "";

export const getContactCenterDeepLinkAliasUrl = (state: RootState): string =>
  deepLinkFormat(getContactCenterDeepLinkAlias(state), getLanguage(state));

/** With the customer's token, unless the app is locked. */
export const getContactCenterDeepLinkUrl = (state: RootState): string =>
  fillDeepLink(getContactCenterDeepLink(state), getLanguage(state), {
    token: getToken(getCustomersState(state)),
    reqHeaderXRequestedWith: getReqHeaderXRequestedWith(state),
  });
