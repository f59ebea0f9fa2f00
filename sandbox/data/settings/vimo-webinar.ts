import { serviceLabel } from "../services";
import { pageLink } from "./pageLink";

/**
 * Links through `system/deeplink` may load the public configuration again, which overwrites the customer's settings. So
 * both configurations need the same link.
 */
export const publicWebinarSettings = (origin: string) => ({
  deepLink: pageLink(origin, "webinars?customer=${jovId}", serviceLabel("webinar")),
});

export const webinarSettings = (origin: string) => ({
  ...publicWebinarSettings(origin),
  webinarListApi: `${origin}/api/webinars`,
  webinarListCacheTime: 600,
});
