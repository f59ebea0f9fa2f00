import { createAction } from "@reduxjs/toolkit";

const type = (name: string) => `app/vimo-e-hub/actions/deepLinkActions/${name}`;
const link = (componentId: string, url: string) => ({ payload: { componentId, url } });

const DEEPLINK_TO_EHUB_LIST = type("DEEPLINK_TO_EHUB_LIST");
export const deepLinkToEHubPageAction = createAction(DEEPLINK_TO_EHUB_LIST, link);

const DEEPLINK_TO_EHUB_DETAILS = type("DEEPLINK_TO_EHUB_DETAILS");
export const deepLinkToEHubDetailsPageAction = createAction(DEEPLINK_TO_EHUB_DETAILS, link);
