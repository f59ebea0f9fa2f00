// Signs the customer in to the wellness web app. Its token isn't stored: each opening requests a new one.
import { call, put, select } from "typed-redux-saga";
import { FETCH_AKTIVO_ACCOUNT_USER_EXIST, FETCH_AKTIVO_ACCOUNT_USER_NOT_EXIST } from "@/framework/actionTypes";
import { popTo } from "@/framework/navigation/navigationService";
import { serializeError } from "@/net/serializeError";
import { frontScreenId } from "@/platform/navigation/navigation";
import { getLoginPath } from "@/src/shared/tracker/configSelectors";
import * as actions from "../actions/tivaraAction";
import { AKTIVO, logger } from "../logger";
import { fetchAktivoAuthenticateAPI } from "../services/webAppService";

const FAILED = "C1-HK01";

export function* getAktivoToken() {
  const result = yield* call(fetchAktivoAuthenticateAPI, yield* select(getLoginPath));
  const hasAccount = result.type === "AUTHENTICATION_USER_EXIST";
  yield* put(hasAccount ? actions.storeAktivoToken(result.payload) : actions.clearAktivoToken());
  return result;
}

/** Dispatches an action that says if the customer has an account. */
function* fetchAktivoToken(mark: string) {
  const result = yield* getAktivoToken();
  const { status, url } = result;
  const meta = { mark };
  if (result.type === "AUTHENTICATION_USER_EXIST") {
    yield* put(actions.aktivoNotExistFlow({ isCreateAccountRequired: false }));
    yield* put({ type: FETCH_AKTIVO_ACCOUNT_USER_EXIST, token: result.token, meta, isHome: false });
  } else if (result.type === "AUTHENTICATION_USER_NOT_EXIST") {
    yield* put({ type: FETCH_AKTIVO_ACCOUNT_USER_NOT_EXIST, payload: { status, url }, meta });
  } else {
    yield* put(actions.aktivoLog({ code: FAILED, url, status }));
    yield* put(actions.fetchAktivoApiFailure({ status, url, errorCode: FAILED }));
  }
}

// ---- the settings screen ----

let loads = 0;

function* loadTrackerPage() {
  loads += 1;
  const mark = `${AKTIVO} (${loads})`;
  const took = () => `duration: ${logger.measure(mark)}ms`;
  logger.mark(mark);
  logger.debug("Load tracker page - start", mark);
  try {
    const buttonsEnableStatus = { apple: false, google: false, fitbit: false, garmin: false };
    yield* put(actions.switchDevicesButtonEnableStatus({ buttonsEnableStatus }));
    yield* put(
      actions.trackerPageLoading({
        isAppleLoading: true,
        isGoogleLoading: true,
        isFitbitLoading: true,
        isGarminLoading: true,
      }),
    );
    yield* fetchAktivoToken(mark);
    logger.info(`Load tracker page - finish, ${took()}`, mark);
  } catch (error) {
    const failure = serializeError(error);
    logger.error(`Load tracker page - error, e.message: ${failure.message}, ${took()}`, mark);
    yield* put(actions.fetchAktivoApiFailure({ error: failure }, { mark }));
  } finally {
    logger.clearMarks(mark);
  }
}

export function* trackerPageLoaded() {
  yield* put(actions.campaignIntroShouldShow());
  yield* put(actions.deviceOnDialogShouldNotShow());
  yield* loadTrackerPage();
}

/** Not used yet: nothing dispatches `deviceConnectStateUpdated`. */
export function* reloadTrackerPage() {
  yield* loadTrackerPage();
  yield* call(popTo, frontScreenId());
}
