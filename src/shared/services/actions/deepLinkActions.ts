// Actions for links that open the lists of policies, services and leaflets.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import { createLinkActions } from "@/src/utils/createLinkActions";

const type = (name: string) => `app/vimo-insurance/actions/deepLinkActions/${name}`;

/** Opens the list of policies. The link's query has the service's id and a title. */
export const policyListLink = createLinkActions("vimo-insurance", "DEEPLINK_POLICY_LIST");
export const deepLinkToPolicyList = policyListLink.request;

/** Opens the page with all services. */
export const seeAllLink = createLinkActions("vimo-insurance", "DEEPLINK_SEE_ALL");
export const deepLinkToSeeAll = seeAllLink.request;

/**
 * Opens the list of leaflets. It has no result actions of its own: its handler dispatches those of `policyListLink`.
 */
export const deepLinkToViewLeaflet = createAction(type("DEEPLINK_VIEW_LEAFLET_REQUEST"), withLink);
