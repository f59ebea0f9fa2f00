import { takeEvery, takeLatest } from "typed-redux-saga";
import { APP_STATE_FOREGROUND } from "@/framework/actionTypes";
import { guarded, type Handler, whileHere, whilePresent } from "@/src/utils/guarded";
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
import { checkAgreedTnc, resumeAktivo, setupAktivo } from "./setupSaga";
import { beSignedIn, fetchAktivoTokenSaga, loginAktivoSaga } from "./signInSaga";
import { fetchConnectInfoSaga, syncAktivoDataSaga } from "./statusSaga";
import { reloadTrackerPage, trackerPageLoaded } from "./webAppSaga";

// biome-ignore lint/correctness/useYield: a workflow like the others
function* logAktivoError({ payload: { code, url, status } }: ReturnType<typeof aktivoLog>) {
  logger.error(`Path: ${url}, errorCode: ${code}, statusCode: ${status}`, "Tivara Flow Error");
}

/** Uploads and statuses begin with the tracker's sign-in, when that is missing. Nobody has asked, so failures are quiet. */
const signedIn = (handler: Handler): Handler =>
  function* (action) {
    yield* beSignedIn();
    yield* handler(action);
  };

function* beginConnection(action: ReturnType<typeof actions.startConnectFlow | typeof actions.connectDevice>) {
  yield* actions.startConnectFlow.match(action) ? startConnectFlowSaga(action) : connectRequestSaga(action);
}

/** A new request of a kind ends the one before. */
export function* aktivoSaga() {
  yield* takeLatest(actions.checkAgreeAktivoTnc, whilePresent(checkAgreedTnc));
  yield* takeLatest(actions.setupAktivoRequest, whilePresent(setupAktivo));
  yield* takeLatest(fetchAktivoToken, whilePresent(fetchAktivoTokenSaga));
  yield* takeLatest(actions.loginAktivoRequest, whilePresent(loginAktivoSaga));
  yield* takeLatest(actions.fetchConnectInfo, whilePresent(signedIn(fetchConnectInfoSaga)));
  yield* takeLatest(actions.syncAktivoRequest, whilePresent(signedIn(syncAktivoDataSaga)));
  yield* takeLatest(APP_STATE_FOREGROUND, whilePresent(resumeAktivo));
  yield* takeLatest([actions.startConnectFlow, actions.connectDevice], whileHere(beginConnection));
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
