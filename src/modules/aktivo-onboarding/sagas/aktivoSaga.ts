import { takeEvery, takeLatest } from "typed-redux-saga";
import { APP_STATE_FOREGROUND } from "@/framework/actionTypes";
import { guarded, type Handler, latest, whileOnPage, whileUnlocked } from "@/src/utils/guarded";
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
import { ensureSignedIn, fetchAktivoTokenSaga, loginAktivoSaga } from "./signInSaga";
import { fetchConnectInfoSaga, syncAktivoDataSaga } from "./statusSaga";
import { reloadTrackerPage, trackerPageLoaded } from "./webAppSaga";

// biome-ignore lint/correctness/useYield: a workflow like the others
function* logAktivoError({ payload: { code, url, status } }: ReturnType<typeof aktivoLog>) {
  logger.error(`Path: ${url}, errorCode: ${code}, statusCode: ${status}`, "Tivara Flow Error");
}

/**
 * Wraps a handler so that the tracker signs in first, if it isn't signed in yet. Shows no error if that fails, since
 * the customer hasn't asked for this.
 */
const withSignIn = (handler: Handler): Handler =>
  function* (action) {
    yield* ensureSignedIn();
    yield* handler(action);
  };

function* beginConnection(action: ReturnType<typeof actions.startConnectFlow | typeof actions.connectDevice>) {
  yield* actions.startConnectFlow.match(action) ? startConnectFlowSaga(action) : connectRequestSaga(action);
}

export function* aktivoSaga() {
  yield* latest(actions.checkAgreeAktivoTnc, checkAgreedTnc);
  yield* latest(actions.setupAktivoRequest, setupAktivo);
  yield* latest(fetchAktivoToken, fetchAktivoTokenSaga);
  yield* latest(actions.loginAktivoRequest, loginAktivoSaga);
  yield* latest(actions.fetchConnectInfo, withSignIn(fetchConnectInfoSaga));
  yield* latest(actions.syncAktivoRequest, withSignIn(syncAktivoDataSaga));
  yield* latest(APP_STATE_FOREGROUND, resumeAktivo);
  yield* takeLatest([actions.startConnectFlow, actions.connectDevice], whileOnPage(beginConnection));
  yield* latest(actions.connectDeviceSuccess, connectDeviceSuccessSaga);
  yield* latest(actions.connectDeviceFailure, connectDeviceFailSaga);
  yield* latest(actions.disconnectDevice, disconnectRequestSaga);
  // Don't use `latest`: both watches may have to be disconnected at once, and the second would cancel the first.
  yield* takeEvery(actions.disconnectTracker, whileUnlocked(disconnectTrakerSage));
  yield* latest(actions.aktivoCallFailure, handleFailure);
  yield* latest(loadTrackerSettingPage, trackerPageLoaded);
  yield* latest(deviceConnectStateUpdated, reloadTrackerPage);
  yield* takeEvery(aktivoLog, guarded(logAktivoError));
}
