// Log records and telemetry name the customer from the moment at which the app knows him.
import { select, takeEvery } from "typed-redux-saga";
import { APP_START_COMPLETED } from "@/framework/actionTypes";
import { logQueue } from "@/framework/log/LogQueue";
import { actionRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";

/** Nobody while the login feature isn't loaded. */
const getUserId = (state: RootState): string => actionRegistry.getActionByName("getJovId")?.(state) ?? "";

function* updateUser() {
  const jovId = yield* select(getUserId);
  logQueue.setJovId(jovId);
  AppInsightsClient.getInstance().updateAccountId(jovId);
}

export function* logSaga() {
  yield* takeEvery(APP_START_COMPLETED, updateUser);
}
