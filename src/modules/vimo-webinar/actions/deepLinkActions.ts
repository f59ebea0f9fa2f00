import { createAction } from "@reduxjs/toolkit";
import type { Origin } from "@/platform/links/links";

const type = (name: string) => `app/vimo-webinar/actions/deepLinkActions/${name}`;
const link = (_componentId: string, url: string, origin: Origin = "outside") => ({ payload: { url, origin } });

export type WebinarLink = ReturnType<typeof link>;

/** Opens the webinars through the waiting room. */
export const deeplinkToWebinar = createAction(type("DEEPLINK_TO_WEBINAR"), link);

export const deeplinkToWebinarWithoutQueue = createAction(type("DEEPLINK_TO_WEBINAR_WITHOUT_QUEUE"), link);
