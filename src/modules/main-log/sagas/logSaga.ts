// Log records and telemetry name the customer from the moment at which the app knows him.
import { select, takeEvery } from "typed-redux-saga";
import { APP_START_COMPLETED } from "@/framework/actionTypes";
import { logQueue } from "@/framework/log/LogQueue";
import { getJovId } from "@/net/auth/authSelectors";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";

function* updateUser() {
  const jovId = yield* select(getJovId);
  logQueue.setJovId(jovId);
  AppInsightsClient.getInstance().updateAccountId(jovId);
}

export function* logSaga() {
  yield* takeEvery(APP_START_COMPLETED, updateUser);
}
