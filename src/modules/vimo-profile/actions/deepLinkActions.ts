// The links to the settings, and to what opens only behind the PIN.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { SerializedError } from "@/net/serializeError";

const type = (name: string) => `app/vimo-profile/actions/deepLinkActions/${name}`;

export const deepLinkToSetting = createAction(type("DEEPLINK_SETTING_REQUEST"), withLink);

export const deepLinkToDeleteAccount = createAction(type("DEEPLINK_DELETE_ACCOUNT_REQUEST"), withLink);

/** The customer is being asked for his PIN. */
export const deepLinkToDeleteAccountAuthSuccess = createAction(type("DEEPLINK_DELETE_ACCOUNT_AUTH_SUCCESS"));

export const deepLinkToDeleteAccountAuthFailure = createAction<SerializedError>(
  type("DEEPLINK_DELETE_ACCOUNT_AUTH_FAILURE"),
);
