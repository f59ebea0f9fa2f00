import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

/**
 * The customer has pressed a banner. The link describes the banner's page, and `chooseBannerRoute` decides how to open it.
 */
export const deeplinkToBannerRouting = createAction(
  "app/vimo-common/actions/bannerActions/EB_BANNER_ROUTING",
  withLink,
);
