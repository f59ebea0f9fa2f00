import { createAction } from "@reduxjs/toolkit";

/** Runs what is registered for the link at once: it never leaves the app. */
export const OPEN_SENSITIVE_DEEPLINK = "app/vimo-deeplink-mapping/actions/deepLinkActions/OPEN_SENSITIVE_DEEPLINK";
export const openSensitiveDeeplink = createAction(OPEN_SENSITIVE_DEEPLINK, (componentId: string, url: string) => ({
  payload: { componentId, url },
}));
