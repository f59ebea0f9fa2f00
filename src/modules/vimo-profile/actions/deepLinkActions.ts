// Actions for links to the settings, and to pages that need the PIN first.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { SerializedError } from "@/net/serializeError";

const type = (name: string) => `app/vimo-profile/actions/deepLinkActions/${name}`;

export const deepLinkToSetting = createAction(type("DEEPLINK_SETTING_REQUEST"), withLink);

export const deepLinkToDeleteAccount = createAction(type("DEEPLINK_DELETE_ACCOUNT_REQUEST"), withLink);

/** The screen that asks for the PIN has opened. The customer hasn't entered the PIN yet. */
export const deepLinkToDeleteAccountAuthSuccess = createAction(type("DEEPLINK_DELETE_ACCOUNT_AUTH_SUCCESS"));

export const deepLinkToDeleteAccountAuthFailure = createAction<SerializedError>(
  type("DEEPLINK_DELETE_ACCOUNT_AUTH_FAILURE"),
);
