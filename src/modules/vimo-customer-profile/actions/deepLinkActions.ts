// Actions for links to the My Profile tab, and for links that change the customer's details or their sign-in. The
// success and failure actions have no handlers.
import { createAction } from "@reduxjs/toolkit";
import { getLogger } from "@/framework/log/getLogger";
import { withLink } from "@/framework/withLink";
import type { SerializedError } from "@/net/serializeError";
import type { Origin } from "@/platform/links/links";
import { createLinkActions } from "@/src/utils/createLinkActions";

const logger = getLogger("vimo-customer-profile");

const type = (name: string) => `app/vimo-customer-profile/actions/deepLinkActions/${name}`;

export type LinkRequest = ReturnType<typeof deepLinkToProfile>;

/** The policy that the link names. */
export interface PolicyQuery {
  policyNumber: string;
  info: string;
}

export const deepLinkToProfile = createAction(type("DEEPLINK_PROFILE_REQUEST"), withLink);

// Links that ask for the PIN before they open a page

export const deepLinkToProfileAuth = createAction(type("DEEPLINK_PROFILE_AUTH_REQUEST"), withLink);

const RESET_LINK = "://vimo-customer-profile/profile-auth?url=vimo-customer-profile-resetusenameorpassword";
/** Asks for the PIN, and then opens the page to reset the username or password. Ignores the parameters of `url`. */
export function deepLinkToResetUsernameOrPassword(componentId: string, url: string, origin?: Origin) {
  logger.info(`deepLinkToResetUsernameOrPassword componentId ${componentId} url ${url}`);
  return deepLinkToProfileAuth(componentId, RESET_LINK, origin);
}

const DEEPLINK_PROFILE_AUTH_SUCCESS = type("DEEPLINK_PROFILE_AUTH_SUCCESS");
/** Dispatched when the PIN screen has opened. `msg` is the link that opens after the PIN. */
export const deepLinkToProfileAuthSuccess = (query: PolicyQuery, msg: string) => ({
  type: DEEPLINK_PROFILE_AUTH_SUCCESS,
  query,
  msg,
});

export const deepLinkToProfileAuthFailure = createAction<SerializedError>(type("DEEPLINK_PROFILE_AUTH_FAILURE"));

export const deepLinkToChangeContact = createAction(type("DEEPLINK_CHANGE_CONTACT_REQUEST"), withLink);

// Links to pages that the settings name

export const insuredAccessLink = createLinkActions("vimo-customer-profile", "DEEPLINK_INSURED_ACCESS");
export const deepLinkToInsuredAccess = insuredAccessLink.request;

export const deepLinkToRenewalUpdate = createAction(type("DEEPLINK_RENEWAL_UPDATE_REQUEST"), withLink);
const DEEPLINK_RENEWAL_UPDATE_SUCCESS = type("DEEPLINK_RENEWAL_UPDATE_SUCCESS");
export const deepLinkToRenewalUpdateSuccess = (payload: LinkRequest["payload"], query: object) => ({
  type: DEEPLINK_RENEWAL_UPDATE_SUCCESS,
  payload,
  query,
});
export const deepLinkToRenewalUpdateFailure = createAction<SerializedError>(type("DEEPLINK_RENEWAL_UPDATE_FAILURE"));

/** For the link that a web page opens after it has saved the customer's changes. */
export const deepLinkToRenewalSuccessCallback = createAction(
  type("DEEPLINK_RENEWAL_SUCCESS_CALLBACK_REQUEST"),
  (componentId: string, url: string, origin?: Origin) => {
    logger.info(`deepLinkToRenewalSuccessCallback componentId ${componentId} url ${url}`);
    return withLink(componentId, url, origin);
  },
);

// Links that make the customer sign in again after they have changed their login details

export const deepLinkToUpdateForceLogoutFlag = createAction(
  type("DEEPLINK_UPDATE_FORCE_LOGOUT_FLAG_REQUEST"),
  withLink,
);
export const deepLinkToUpdateForceLogoutFlagSuccess = createAction(type("DEEPLINK_UPDATE_FORCE_LOGOUT_FLAG_SUCCESS"));
export const deepLinkToUpdateForceLogoutFlagFailure = createAction<SerializedError>(
  type("DEEPLINK_UPDATE_FORCE_LOGOUT_FLAG_FAILURE"),
);

export const deepLinkToCheckForceLogout = createAction(type("DEEPLINK_CHECK_FORCE_LOGOUT_REQUEST"), withLink);

export const deepLinkToReLoginDialog = createAction(type("DEEPLINK_RELOGIN_POPUP_REQUEST"), withLink);
/** Dispatched just before the sign-out. */
export const deepLinkToReLoginDialogSuccess = createAction(type("DEEPLINK_RELOGIN_POPUP_SUCCESS"));
export const DEEPLINK_RELOGIN_POPUP_FAILURE = type("DEEPLINK_RELOGIN_POPUP_FAILURE");
export const deepLinkToReLoginDialogFailure = createAction<SerializedError>(DEEPLINK_RELOGIN_POPUP_FAILURE);
