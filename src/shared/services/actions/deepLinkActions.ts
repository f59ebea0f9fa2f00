// Links to the lists of policies and of services.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import { createLinkActions } from "@/src/utils/createLinkActions";

const type = (name: string) => `app/vimo-insurance/actions/deepLinkActions/${name}`;

/** The address `policyList`. The query has the service's id and a title. */
export const policyListLink = createLinkActions("vimo-insurance", "DEEPLINK_POLICY_LIST");
export const deepLinkToPolicyList = policyListLink.request;

/** The address `seeAll`. */
export const seeAllLink = createLinkActions("vimo-insurance", "DEEPLINK_SEE_ALL");
export const deepLinkToSeeAll = seeAllLink.request;

/** The address `viewLeaflet`. It ends like the one of the policies. */
export const deepLinkToViewLeaflet = createAction(type("DEEPLINK_VIEW_LEAFLET_REQUEST"), withLink);
