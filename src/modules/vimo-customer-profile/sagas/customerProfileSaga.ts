import { call, put, select } from "typed-redux-saga";
import { serializeError } from "@/net/serializeError";
import * as actions from "@/src/shared/customer/actions/permissionActions";
import { latest } from "@/src/utils/guarded";
import { getProfileFeatures, getProfilePermissionsAPI, getSettingFeatures } from "../selectors";
import { fetchPermissions } from "../services/fetchPermissions";
import { readPermissions } from "../services/readPermissions";

function* requestPermissions() {
  yield* put(actions.setIsLoading());
  try {
    const profileFeatures = yield* select(getProfileFeatures);
    const settingFeatures = yield* select(getSettingFeatures);
    const body = yield* call(fetchPermissions, yield* select(getProfilePermissionsAPI));
    yield* put(actions.fetchPermissionsSuccess(readPermissions(body, profileFeatures, settingFeatures)));
  } catch (error) {
    yield* put(actions.fetchPermissionsFail(serializeError(error)));
  }
  yield* put(actions.fetchPermissionsEnded());
}

export function* customerProfileSaga() {
  yield* latest(actions.fetchPermissions, requestPermissions);
}
