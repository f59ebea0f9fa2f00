import { createAction } from "@reduxjs/toolkit";

const type = (name: string) => `app/sfmc-push/actions/deepLinkActions/${name}`;

/** Opens the inbox. A tap on a notification dispatches it, too. */
export const DEEPLINK_TO_LIST = type("DEEPLINK_TO_LIST");
export const deepLinkToNotificationListSaga = createAction(DEEPLINK_TO_LIST, () => ({ payload: {} }));

export const deepLinkToNotificationDetailsSaga = createAction(
  type("DEEPLINK_TO_DETAILS"),
  (componentId: string, url: string) => ({
    payload: { componentId, url },
  }),
);
