// Links to the lists of policies and of services.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { PlainFailure } from "@/net/plainFailure";

const type = (name: string) => `app/vimo-insurance/actions/deepLinkActions/${name}`;

/** The address `policyList`. The query has the service's id and a title. */
const DEEPLINK_POLICY_LIST_REQUEST = type("DEEPLINK_POLICY_LIST_REQUEST");
export const deepLinkToPolicyList = createAction(DEEPLINK_POLICY_LIST_REQUEST, withLink);
export const deepLinkToPolicyListSuccess = createAction(type("DEEPLINK_POLICY_LIST_SUCCESS"));
export const deepLinkToPolicyListFailure = createAction<PlainFailure>(type("DEEPLINK_POLICY_LIST_FAILURE"));

/** The address `seeAll`. */
const DEEPLINK_SEE_ALL_REQUEST = type("DEEPLINK_SEE_ALL_REQUEST");
export const deepLinkToSeeAll = createAction(DEEPLINK_SEE_ALL_REQUEST, withLink);
export const deepLinkToSeeAllSuccess = createAction(type("DEEPLINK_SEE_ALL_SUCCESS"));
export const deepLinkToSeeAllFailure = createAction<PlainFailure>(type("DEEPLINK_SEE_ALL_FAILURE"));

/** The address `viewLeaflet`. It ends like the one of the policies. */
const DEEPLINK_VIEW_LEAFLET_REQUEST = type("DEEPLINK_VIEW_LEAFLET_REQUEST");
export const deepLinkToViewLeaflet = createAction(DEEPLINK_VIEW_LEAFLET_REQUEST, withLink);
