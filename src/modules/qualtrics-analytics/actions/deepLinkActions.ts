import { createAction } from "@reduxjs/toolkit";
import { QUALTRICS_EVALUATE_INTERCEPT, QUALTRICS_TRIGGER_INTERCEPT } from "@/framework/actionTypes";

const type = (name: string) => `app/qualtrics-analytics/actions/deepLinkActions/${name}`;

const QUALTRICS_INIT_PROJECT_REQUEST = type("QUALTRICS_INIT_PROJECT_REQUEST");
export const qualtricsInitProjectRequest = createAction(QUALTRICS_INIT_PROJECT_REQUEST);

const QUALTRICS_INIT_PROJECT_SUCCESS = type("QUALTRICS_INIT_PROJECT_SUCCESS");
export const qualtricsInitProjectSuccess = createAction(QUALTRICS_INIT_PROJECT_SUCCESS);

/** The link `<scheme>://qualtrics-analytics?interceptName=<name>`. */
const DEEPLINK_QUALTRICS_INTERCEPT_REQUEST = type("DEEPLINK_QUALTRICS_INTERCEPT_REQUEST");
export const deeplinkToQualtricsIntercept = createAction(
  DEEPLINK_QUALTRICS_INTERCEPT_REQUEST,
  (componentId: string, url: string) => ({ payload: { componentId, url } }),
);

const DEEPLINK_QUALTRICS_INTERCEPT_SUCCESS = type("DEEPLINK_QUALTRICS_INTERCEPT_SUCCESS");
export const deeplinkQualtricsInterceptSuccess = createAction(DEEPLINK_QUALTRICS_INTERCEPT_SUCCESS);

const DEEPLINK_QUALTRICS_INTERCEPT_FAILURE = type("DEEPLINK_QUALTRICS_INTERCEPT_FAILURE");
export const deeplinkQualtricsInterceptFailure = createAction(DEEPLINK_QUALTRICS_INTERCEPT_FAILURE);

/** Hears whether the service was asked to show the survey. */
type Callback = (isDisplayed: boolean) => void;

/** Shows a survey when the service finds that it's time for it. */
export const evaluateIntercept = createAction<{ interceptName: string; callback?: Callback }>(
  QUALTRICS_EVALUATE_INTERCEPT,
);
export const triggerIntercept = createAction<{ targetingResult: unknown; interceptId: string; callback?: Callback }>(
  QUALTRICS_TRIGGER_INTERCEPT,
);
