// Adds the customer's id to log records and telemetry as soon as the app knows it.
import { select, takeEvery } from "typed-redux-saga";
import { APP_START_COMPLETED } from "@/framework/actionTypes";
import { getJovId } from "@/net/auth/authSelectors";
import { setLogCustomer } from "../setLogCustomer";

function* updateUser() {
  setLogCustomer(yield* select(getJovId));
}

export function* logSaga() {
  yield* takeEvery(APP_START_COMPLETED, updateUser);
}
