import { createAction } from "@reduxjs/toolkit";

const type = (name: string) => `app/vimo-e-hub/actions/deepLinkActions/${name}`;
const link = (componentId: string, url: string) => ({ payload: { componentId, url } });

export const deepLinkToEHubPageAction = createAction(type("DEEPLINK_TO_EHUB_LIST"), link);

export const deepLinkToEHubDetailsPageAction = createAction(type("DEEPLINK_TO_EHUB_DETAILS"), link);
