import { createAction } from "@reduxjs/toolkit";
import type { Origin } from "@/platform/links";

interface LinkPayload {
  /** The screen on whose stack the target opens. */
  componentId: string;
  url: string;
  origin?: Origin;
}

const type = (name: string) => `app/sfmc-push/actions/deepLinkActions/${name}`;
const prepare = (componentId: string, url: string, origin?: Origin) => ({ payload: { componentId, url, origin } });

/** Without a payload it comes from a tap on a notification. */
export const DEEPLINK_TO_LIST = type("DEEPLINK_TO_LIST");
export const deepLinkToNotificationListSaga = createAction(DEEPLINK_TO_LIST, prepare);

export const DEEPLINK_TO_DETAILS = type("DEEPLINK_TO_DETAILS");
export const deepLinkToNotificationDetailsSaga = createAction(DEEPLINK_TO_DETAILS, prepare);

export type ListAction = { payload?: LinkPayload };
export type DetailsAction = { payload: LinkPayload };
