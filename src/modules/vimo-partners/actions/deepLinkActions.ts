// The short links of partner services.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import type { PlainFailure } from "@/net/plainFailure";

const type = (name: string) => `app/vimo-partners/actions/deepLinkActions/${name}`;

const DEEPLINK_PARNTER_SERVICES_REQUEST = type("DEEPLINK_PARNTER_SERVICES_REQUEST");
export const deepLinkToParnterServices = createAction(DEEPLINK_PARNTER_SERVICES_REQUEST, withLink);

/** Also when there was nothing to open. */
const DEEPLINK_PARNTER_SERVICES_SUCCESS = type("DEEPLINK_PARNTER_SERVICES_SUCCESS");
export const deepLinkToParnterServicesSuccess = createAction(DEEPLINK_PARNTER_SERVICES_SUCCESS);

const DEEPLINK_PARNTER_SERVICES_FAILURE = type("DEEPLINK_PARNTER_SERVICES_FAILURE");
export const deepLinkToParnterServicesFailure = createAction<PlainFailure>(DEEPLINK_PARNTER_SERVICES_FAILURE);
