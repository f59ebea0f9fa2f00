import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { Origin } from "@/platform/links/links";

const type = (name: string) => `app/vimo-deeplink-mapping/actions/deepLinkActions/${name}`;

/** Opens the link for which this one stands. */
export const deepLinkMapping = createAction(type("DEEPLINK_MAPPING"), withLink);

/** Runs what is registered for the link at once: it never leaves the app. */
export const openSensitiveDeeplink = createAction(
  type("OPEN_SENSITIVE_DEEPLINK"),
  (componentId: string, url: string, origin: Origin = "app") => ({ payload: { componentId, url, origin } }),
);
