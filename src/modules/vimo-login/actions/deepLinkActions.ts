// The login feature's own links: the settings before the sign-in, and the page that explains why the customer was
// refused.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

export const deepLinkToPreLoginProfile = createAction(
  "app/vimo-login/actions/deepLinkActions/DEEPLINK_PRE_LOGIN_PROFILE",
  (componentId: string) => ({
    payload: { componentId },
  }),
);

export const deepLinkToLoginFailureWebview = createAction(
  "app/vimo-login/actions/deepLinkActions/DEEPLINK_LOGIN_FAILURE_WEBVIEW",
  withLink,
);
