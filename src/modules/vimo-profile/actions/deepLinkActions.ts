// The links to the settings, and to what opens only behind the PIN.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { PlainFailure } from "@/net/plainFailure";

const type = (name: string) => `app/vimo-profile/actions/deepLinkActions/${name}`;

const DEEPLINK_SETTING_REQUEST = type("DEEPLINK_SETTING_REQUEST");
export const deepLinkToSetting = createAction(DEEPLINK_SETTING_REQUEST, withLink);

const DEEPLINK_DELETE_ACCOUNT_REQUEST = type("DEEPLINK_DELETE_ACCOUNT_REQUEST");
export const deepLinkToDeleteAccount = createAction(DEEPLINK_DELETE_ACCOUNT_REQUEST, withLink);

/** The customer is being asked for his PIN. */
const DEEPLINK_DELETE_ACCOUNT_AUTH_SUCCESS = type("DEEPLINK_DELETE_ACCOUNT_AUTH_SUCCESS");
export const deepLinkToDeleteAccountAuthSuccess = createAction(DEEPLINK_DELETE_ACCOUNT_AUTH_SUCCESS);

const DEEPLINK_DELETE_ACCOUNT_AUTH_FAILURE = type("DEEPLINK_DELETE_ACCOUNT_AUTH_FAILURE");
export const deepLinkToDeleteAccountAuthFailure = createAction<PlainFailure>(DEEPLINK_DELETE_ACCOUNT_AUTH_FAILURE);
