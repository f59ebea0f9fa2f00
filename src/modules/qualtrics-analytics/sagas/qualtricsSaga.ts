// Tells the survey service which customer is on which screen, and asks it for surveys.
import type { PayloadAction } from "@reduxjs/toolkit";
import { call, put, select, take, takeEvery, takeLatest } from "typed-redux-saga";
import {
  APP_INIT_DONE,
  APP_START_COMPLETED,
  FIREBASE_ANALYTICS_SCREEN,
  USER_CHANGE_LOCALE,
} from "@/framework/actionTypes";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { getGuid } from "@/net/auth/tokenClaims";
import * as surveys from "@/platform/vendors/surveys";
import { cleanReportText } from "@/src/shared/analytics/cleanReport";
import { getPolicyNumberPattern } from "@/src/shared/analytics/selectors";
import { guarded, whileUnlocked } from "@/src/utils/guarded";
import * as actions from "../actions/deepLinkActions";
import {
  getCurrentScreenAutoIntercepts,
  getInterceptId,
  getQualtricsInitState,
  getQualtricsLanguage,
} from "../selectors";

function* handleLocaleChange() {
  const language = yield* select(getQualtricsLanguage);
  surveys.setString("Q_Language", language);
  surveys.setString("Language", language);
}

/** Sets the values that the service's rules can use. */
function* describeCustomer() {
  yield* handleLocaleChange();
  surveys.setString("JOVID", yield* select(getGuid));
}

function* initQualtrics() {
  yield* put(actions.qualtricsInitProjectRequest());
  yield* describeCustomer();
  const { qualtricsBrandId, qualtricsProjectId } = globalAppConfigs();
  yield* call(surveys.initialize, qualtricsBrandId, qualtricsProjectId, "");
  yield* put(actions.qualtricsInitProjectSuccess());
}

function* onQualtricsIntercept({ payload }: ReturnType<typeof actions.evaluateIntercept>) {
  const { interceptName, callback } = payload;
  try {
    yield* describeCustomer();
    const interceptId = yield* select(getInterceptId, interceptName);
    if (!interceptId) return;
    const targetingResult = yield* call(surveys.evaluate, interceptId);
    yield* put(actions.triggerIntercept({ targetingResult, interceptId, callback }));
  } catch {
    callback?.(false);
  }
}

/** Asks the service to show the survey. The service may decide not to. */
function* triggerIntercept({ payload }: ReturnType<typeof actions.triggerIntercept>) {
  const { interceptId, callback } = payload;
  try {
    yield* call(surveys.display, interceptId);
    callback?.(true);
  } catch {
    callback?.(false);
  }
}

function* registerScreenAnalytics({ payload }: PayloadAction<{ currScreenPath?: string }>) {
  const path = cleanReportText(payload.currScreenPath ?? "", yield* select(getPolicyNumberPattern));
  surveys.registerViewVisit(path);
  const names = yield* select(getCurrentScreenAutoIntercepts, path);
  if (names.length === 0) return;
  if (!(yield* select(getQualtricsInitState))) yield* take(actions.qualtricsInitProjectSuccess);
  for (const interceptName of names) yield* put(actions.evaluateIntercept({ interceptName }));
}

export function* qualtricsSaga() {
  yield* takeLatest([APP_INIT_DONE, APP_START_COMPLETED], guarded(initQualtrics));
  yield* takeLatest(USER_CHANGE_LOCALE, guarded(handleLocaleChange));
  yield* takeEvery(actions.evaluateIntercept, whileUnlocked(onQualtricsIntercept));
  yield* takeLatest(actions.triggerIntercept, guarded(triggerIntercept));
  yield* takeEvery(FIREBASE_ANALYTICS_SCREEN, guarded(registerScreenAnalytics));
}
