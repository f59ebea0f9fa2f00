import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { Origin } from "@/platform/links/links";

const type = (name: string) => `app/vimo-deeplink-mapping/actions/deepLinkActions/${name}`;

/** Opens the link for which this one is an alias. */
export const deepLinkMapping = createAction(type("DEEPLINK_MAPPING"), withLink);

/** Calls the link's handler directly. A link with secrets must not wait in the state for a screen, as others do. */
export const openSensitiveDeeplink = createAction(
  type("OPEN_SENSITIVE_DEEPLINK"),
  (componentId: string, url: string, origin: Origin = "app") => ({ payload: { componentId, url, origin } }),
);
