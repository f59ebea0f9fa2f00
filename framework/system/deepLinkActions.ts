// The system's own links. Each constant is a link's host and path, and each action creator is the link's handler.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "../withLink";

export const QUEUE_IT_LINK = "system/campaign/queueIt";
export const DEEPLINK_TO_QUEUE_IT = "app/system/actions/deepLinkActions/DEEPLINK_TO_QUEUE_IT";
export const deepLinkToQueueIt = createAction(DEEPLINK_TO_QUEUE_IT, withLink);

export const DEEPLINK_LINK = "system/deeplink";
export const DEEPLINK_TO_DEEPLINK = "app/system/actions/deepLinkActions/DEEPLINK_TO_DEEPLINK";
export const deepLinkToDeepLink = createAction(DEEPLINK_TO_DEEPLINK, withLink);

export const PRELOGIN_BANNER_LINK = "system/prelogin-banner";
export const DEEPLINK_TO_PRELOGIN_BANNER = "app/system/actions/deepLinkActions/DEEPLINK_TO_PRELOGIN_BANNER";
export const deepLinkToPreloginBanner = createAction(DEEPLINK_TO_PRELOGIN_BANNER, withLink);
