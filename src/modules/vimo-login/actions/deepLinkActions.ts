// The login feature's own links: the settings before the sign-in, and the page that explains why it was refused.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

const DEEPLINK_PRE_LOGIN_PROFILE = "app/vimo-login/actions/deepLinkActions/DEEPLINK_PRE_LOGIN_PROFILE";
export const deepLinkToPreLoginProfile = createAction(DEEPLINK_PRE_LOGIN_PROFILE, (componentId: string) => ({
  payload: { componentId },
}));

const DEEPLINK_LOGIN_FAILURE_WEBVIEW = "app/vimo-login/actions/deepLinkActions/DEEPLINK_LOGIN_FAILURE_WEBVIEW";
export const deepLinkToLoginFailureWebview = createAction(DEEPLINK_LOGIN_FAILURE_WEBVIEW, withLink);
