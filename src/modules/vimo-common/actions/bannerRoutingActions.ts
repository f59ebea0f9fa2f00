import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

/** A banner was pressed. The link describes its page, and the app decides how the customer gets there. */
const EB_BANNER_ROUTING = "app/vimo-common/actions/bannerActions/EB_BANNER_ROUTING";
export const deeplinkToBannerRouting = createAction(EB_BANNER_ROUTING, withLink);
