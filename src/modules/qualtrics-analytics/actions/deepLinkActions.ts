import { createAction } from "@reduxjs/toolkit";
import { QUALTRICS_EVALUATE_INTERCEPT, QUALTRICS_TRIGGER_INTERCEPT } from "@/framework/actionTypes";

const type = (name: string) => `app/qualtrics-analytics/actions/deepLinkActions/${name}`;

export const qualtricsInitProjectRequest = createAction(type("QUALTRICS_INIT_PROJECT_REQUEST"));

export const qualtricsInitProjectSuccess = createAction(type("QUALTRICS_INIT_PROJECT_SUCCESS"));

/** The link `<scheme>://qualtrics-analytics?interceptName=<name>`. */
export const deeplinkToQualtricsIntercept = createAction(
  type("DEEPLINK_QUALTRICS_INTERCEPT_REQUEST"),
  (componentId: string, url: string) => ({ payload: { componentId, url } }),
);

export const deeplinkQualtricsInterceptSuccess = createAction(type("DEEPLINK_QUALTRICS_INTERCEPT_SUCCESS"));

export const deeplinkQualtricsInterceptFailure = createAction(type("DEEPLINK_QUALTRICS_INTERCEPT_FAILURE"));

/** Called with true once the service was asked to show the survey, and with false if that failed. */
type Callback = (isDisplayed: boolean) => void;

/** Shows a survey if the service decides that it's time for it. */
export const evaluateIntercept = createAction<{ interceptName: string; callback?: Callback }>(
  QUALTRICS_EVALUATE_INTERCEPT,
);
export const triggerIntercept = createAction<{ targetingResult: unknown; interceptId: string; callback?: Callback }>(
  QUALTRICS_TRIGGER_INTERCEPT,
);
