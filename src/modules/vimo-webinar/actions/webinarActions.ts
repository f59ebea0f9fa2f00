import { createAction } from "@reduxjs/toolkit";

/** A service's icon was pressed. If it's the one for webinars, the customer has seen those that can be joined. */
export const PUT_WEBINAR_RED_DOT = "app/vimo-webinar/actions/webinarActions/PUT_WEBINAR_RED_DOT";
export const updateMuleWebinarRedDot = createAction(PUT_WEBINAR_RED_DOT, (featureId: string) => ({
  payload: { featureId },
}));
