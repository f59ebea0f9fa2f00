// Sends screen views and events to analytics, without secrets and policy numbers.
import type { PayloadAction } from "@reduxjs/toolkit";
import { call, put, select, takeEvery, takeLatest } from "typed-redux-saga";
import * as types from "@/framework/actionTypes";
import { getExcludedScreenView } from "@/framework/navigation/gaScreenTracking";
import { matchesAny } from "@/framework/patterns";
import { getJovId } from "@/net/auth/authSelectors";
import { getGuid } from "@/net/auth/tokenClaims";
import { appInstanceId, installationToken, logEvent, setUserId } from "@/platform/vendors/analytics";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";
import { trackScreenView } from "@/src/shared/analytics/actions/analyticsEvents";
import { setFirebaseAppId, setFirebaseInstallationToken } from "@/src/shared/analytics/actions/configActions";
import { cleanReport, cleanReportText } from "@/src/shared/analytics/cleanReport";
import { getRemoteConfigsInStr } from "@/src/shared/analytics/experimentSelectors";
import { getFirebaseAppId, getPolicyNumberPattern } from "@/src/shared/analytics/selectors";
import type { AnalyticsEvent } from "@/src/shared/analytics/types";
import type { Handler } from "@/src/utils/guarded";
import { guardedForDebug } from "@/src/utils/guardedForDebug";
import { logger } from "../log";

interface ScreenView {
  currScreenName: string;
  prevScreenName: string;
  currScreenPath: string;
}

function* initAnalytics() {
  setUserId(yield* select(getGuid));
  const appId = yield* call(appInstanceId);
  yield* put(setFirebaseAppId(appId));
  AppInsightsClient.getInstance().updateGa4ClientId(appId);
  yield* put(setFirebaseInstallationToken(yield* call(installationToken)));
}

function* registerScreenAnalytics({ payload }: PayloadAction<ScreenView>) {
  const { currScreenName, prevScreenName, currScreenPath } = payload;
  if (matchesAny(yield* select(getExcludedScreenView), currScreenName)) {
    yield* put({ type: types.FIREBASE_ANALYTICS_SCREEN_STOPPED, payload: { currScreenName } });
    return;
  }
  const pattern = yield* select(getPolicyNumberPattern);
  const clean = (text = "") => cleanReportText(text, pattern);
  trackScreenView(clean(currScreenName), clean(prevScreenName), clean(currScreenPath));
}

function* registerAnalyticsEvent({ payload: { event, params } }: PayloadAction<AnalyticsEvent>) {
  const user_id = (yield* select(getGuid)) || (yield* select(getJovId));
  const client_id = (yield* select(getFirebaseAppId)) || (yield* call(appInstanceId));
  const experiment_ids = yield* select(getRemoteConfigsInStr);
  const pattern = yield* select(getPolicyNumberPattern);
  // Don't mask the time of a video: its eight digits would look like a policy number.
  const { video_current_time, ...others } = params;
  const time = "video_current_time" in params && { video_current_time };
  const cleaned = cleanReport(others, pattern) as object;
  yield* call(logEvent, event, { user_id, client_id, experiment_ids, ...cleaned, ...time });
}

const guardedAnalytics = (what: string, handler: Handler) =>
  guardedForDebug(logger, `Analytics for Firebase: ${what}`, handler);

export function* firebaseAnalyticsSaga() {
  yield* takeLatest([types.APP_INIT_DONE, types.APP_START_COMPLETED], guardedAnalytics("Init", initAnalytics));
  yield* takeEvery(
    types.FIREBASE_ANALYTICS_SCREEN,
    guardedAnalytics("Send Track Screen View", registerScreenAnalytics),
  );
  yield* takeEvery(types.FIREBASE_ANALYTICS_EVENT, guardedAnalytics("Send Track Event", registerAnalyticsEvent));
}
