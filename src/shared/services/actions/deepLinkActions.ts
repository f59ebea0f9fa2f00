// Links to the lists of policies and of services.
import { createAction } from "@reduxjs/toolkit";
import type { PlainFailure } from "@/net/plainFailure";
import type { Origin } from "@/platform/links";

const type = (name: string) => `app/vimo-insurance/actions/deepLinkActions/${name}`;
const link = (componentId: string, url: string, origin: Origin = "outside") => ({
  payload: { componentId, url, origin },
});

/** The address `policyList`. The query has the service's id and a title. */
const DEEPLINK_POLICY_LIST_REQUEST = type("DEEPLINK_POLICY_LIST_REQUEST");
export const deepLinkToPolicyList = createAction(DEEPLINK_POLICY_LIST_REQUEST, link);
export const deepLinkToPolicyListSuccess = createAction(type("DEEPLINK_POLICY_LIST_SUCCESS"));
export const deepLinkToPolicyListFailure = createAction<PlainFailure>(type("DEEPLINK_POLICY_LIST_FAILURE"));

/** The address `seeAll`. */
const DEEPLINK_SEE_ALL_REQUEST = type("DEEPLINK_SEE_ALL_REQUEST");
export const deepLinkToSeeAll = createAction(DEEPLINK_SEE_ALL_REQUEST, link);
export const deepLinkToSeeAllSuccess = createAction(type("DEEPLINK_SEE_ALL_SUCCESS"));
export const deepLinkToSeeAllFailure = createAction<PlainFailure>(type("DEEPLINK_SEE_ALL_FAILURE"));

/** The address `viewLeaflet`. It ends like the one of the policies. */
const DEEPLINK_VIEW_LEAFLET_REQUEST = type("DEEPLINK_VIEW_LEAFLET_REQUEST");
export const deepLinkToViewLeaflet = createAction(DEEPLINK_VIEW_LEAFLET_REQUEST, link);
