import { serviceLabel } from "../services";
import { pageLink } from "./pageLink";

/** The guarded entry loads these again over the customer's, so both name the same page. */
export const openWebinarSettings = (origin: string) => ({
  deepLink: pageLink(origin, "webinars?customer=${jovId}", serviceLabel("webinar")),
});

export const webinarSettings = (origin: string) => ({
  ...openWebinarSettings(origin),
  webinarListApi: `${origin}/api/webinars`,
  webinarListCacheTime: 600,
});
