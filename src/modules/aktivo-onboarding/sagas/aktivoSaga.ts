import { takeEvery, takeLatest } from "typed-redux-saga";
import { APP_STATE_FOREGROUND } from "@/framework/actionTypes";
import { guarded, whilePresent } from "@/src/utils/guarded";
import * as actions from "../actions/aktivoActions";
import {
  aktivoLog,
  deviceConnectStateUpdated,
  fetchAktivoToken,
  loadTrackerSettingPage,
} from "../actions/tivaraAction";
import { logger } from "../logger";
import { handleFailure } from "./alerts";
import { startConnectFlowSaga } from "./connectFlowSaga";
import { connectDeviceFailSaga, connectDeviceSuccessSaga, connectRequestSaga } from "./connectSaga";
import { disconnectRequestSaga, disconnectTrakerSage } from "./disconnectSaga";
import { checkAgreedTnc, fetchAktivoTokenSaga, loginAktivoSaga, setupAktivo } from "./setupSaga";
import { fetchConnectInfoSaga, syncAktivoDataSaga } from "./statusSaga";
import { reloadTrackerPage, trackerPageLoaded } from "./webAppSaga";

// biome-ignore lint/correctness/useYield: a workflow like the others
function* logAktivoError({ payload: { code, url, status } }: ReturnType<typeof aktivoLog>) {
  logger.error(`Path: ${url}, errorCode: ${code}, statusCode: ${status}`, "Tivara Flow Error");
}

/** A new request of a kind ends the one before. */
export function* aktivoSaga() {
  yield* takeLatest(actions.checkAgreeAktivoTnc, whilePresent(checkAgreedTnc));
  yield* takeLatest(actions.setupAktivoRequest, whilePresent(setupAktivo));
  yield* takeLatest(fetchAktivoToken, whilePresent(fetchAktivoTokenSaga));
  yield* takeLatest(actions.loginAktivoRequest, whilePresent(loginAktivoSaga));
  yield* takeLatest(actions.fetchConnectInfo, whilePresent(fetchConnectInfoSaga));
  yield* takeLatest(actions.syncAktivoRequest, whilePresent(syncAktivoDataSaga));
  yield* takeLatest(APP_STATE_FOREGROUND, whilePresent(syncAktivoDataSaga));
  yield* takeLatest(actions.startConnectFlow, whilePresent(startConnectFlowSaga));
  yield* takeLatest(actions.connectDevice, whilePresent(connectRequestSaga));
  yield* takeLatest(actions.connectDeviceSuccess, whilePresent(connectDeviceSuccessSaga));
  yield* takeLatest(actions.connectDeviceFailure, whilePresent(connectDeviceFailSaga));
  yield* takeLatest(actions.disconnectDevice, whilePresent(disconnectRequestSaga));
  // Both watches can have been revoked at once.
  yield* takeEvery(actions.disconnectTracker, whilePresent(disconnectTrakerSage));
  yield* takeLatest(actions.aktivoCallFailure, whilePresent(handleFailure));
  yield* takeLatest(loadTrackerSettingPage, whilePresent(trackerPageLoaded));
  yield* takeLatest(deviceConnectStateUpdated, whilePresent(reloadTrackerPage));
  yield* takeEvery(aktivoLog, guarded(logAktivoError));
}
