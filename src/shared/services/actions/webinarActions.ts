import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { WebinarList } from "../webinarTypes";

const type = (name: string) => `app/vimo-webinar/actions/webinarActions/${name}`;

export const FETCH_WEBINAR_LIST_REQUEST = type("FETCH_WEBINAR_LIST_REQUEST");
export const FETCH_WEBINAR_LIST_SUCCESS = type("FETCH_WEBINAR_LIST_SUCCESS");
const FETCH_WEBINAR_LIST_FAILURE = type("FETCH_WEBINAR_LIST_FAILURE");
export const fetchWebinarListSuccess = createAction<WebinarList>(FETCH_WEBINAR_LIST_SUCCESS);
export const fetchWebinarListFailure = createAction<SerializedError>(FETCH_WEBINAR_LIST_FAILURE);
export const fetchWebinarListRequest = () => ({
  type: FETCH_WEBINAR_LIST_REQUEST,
  successAction: FETCH_WEBINAR_LIST_SUCCESS,
  failureAction: FETCH_WEBINAR_LIST_FAILURE,
});

export const enableWebinarRedDot = createAction(type("ENABLE_WEBINAR_RED_DOT"));
export const disableWebinarRedDot = createAction(type("DISABLE_WEBINAR_RED_DOT"));

/** Dispatched when a service's icon is pressed. For the webinar service, all open webinars then count as seen. */
export const PUT_WEBINAR_RED_DOT = type("PUT_WEBINAR_RED_DOT");
export const updateMuleWebinarRedDot = createAction(PUT_WEBINAR_RED_DOT, (featureId: string) => ({
  payload: { featureId },
}));
