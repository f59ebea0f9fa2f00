import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { Origin } from "@/platform/links";

const type = (name: string) => `app/vimo-deeplink-mapping/actions/deepLinkActions/${name}`;

/** Opens the link for which this one stands. */
const DEEPLINK_MAPPING = type("DEEPLINK_MAPPING");
export const deepLinkMapping = createAction(DEEPLINK_MAPPING, withLink);

/** Runs what is registered for the link at once: it never leaves the app. */
const OPEN_SENSITIVE_DEEPLINK = type("OPEN_SENSITIVE_DEEPLINK");
export const openSensitiveDeeplink = createAction(
  OPEN_SENSITIVE_DEEPLINK,
  (componentId: string, url: string, origin: Origin = "app") => ({ payload: { componentId, url, origin } }),
);
