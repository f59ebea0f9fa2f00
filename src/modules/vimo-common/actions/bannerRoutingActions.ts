import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

/** A banner was pressed. The link describes its page, and the app decides how the customer gets there. */
export const deeplinkToBannerRouting = createAction(
  "app/vimo-common/actions/bannerActions/EB_BANNER_ROUTING",
  withLink,
);
