// Signs the tracker in on its platform as the customer. After a failure, the next operation that needs the sign-in
// repeats it.
import { call, delay, put, race, type SagaGenerator, select } from "typed-redux-saga";
import { serializeError } from "@/net/serializeError";
import * as tracker from "@/platform/vendors/tracker";
import { getAktivoTokenPath } from "@/src/shared/tracker/configSelectors";
import * as selectors from "@/src/shared/tracker/selectors";
import { queued } from "@/src/utils/guarded";
import * as actions from "../actions/aktivoActions";
import { logger } from "../logger";
import { isSignedIn } from "../ownAccount";
import { fetchCredentials } from "../services/credentialsService";
import { startTracker, storeCredentials } from "../session";
import { MAX_WAIT_MS, withTrackerTimeout } from "../withTrackerTimeout";

/** More retries would take longer than `ensureSignedIn` waits. */
const RETRIES_IN_TIME = 2;

export function* initAktivoSaga() {
  try {
    yield* call(withTrackerTimeout, startTracker);
    yield* put(actions.initAktivoSuccess());
  } catch (error) {
    logger.error(`Init Aktivo error: ${error}`);
    yield* put(actions.initAktivoFailure());
  }
}

// ---- the steps of a sign-in ----

/** The error code that the customer sees. Undefined if nothing has failed. */
type Failure = "EXP-E01" | "EXP-A01" | undefined;

function* loadCredentials(retries?: number): SagaGenerator<Failure> {
  try {
    const path = yield* select(getAktivoTokenPath);
    const credentials = yield* call(() => fetchCredentials(path, retries));
    if (!credentials) return undefined;
    yield* put(actions.fetchAktivoTokenSuccess(credentials));
    yield* call(storeCredentials, credentials);
    return undefined;
  } catch (error) {
    logger.error(`Fetch Aktivo token error: ${JSON.stringify(serializeError(error))}`);
    return "EXP-E01";
  }
}

function* logIn(): SagaGenerator<Failure> {
  const aktivoUserId = yield* select(selectors.getAktivoUserId);
  const accessToken = yield* select(selectors.getAktivoAccessToken);
  const refreshToken = yield* select(selectors.getAktivoRefreshToken);
  logger.info(`Login Aktivo, user id: ${aktivoUserId}`);
  if (!aktivoUserId || !accessToken) return undefined;
  try {
    yield* call(withTrackerTimeout, () => tracker.authenticateUser(aktivoUserId, accessToken, refreshToken));
    yield* put(actions.loginAktivoSuccess({ aktivoUserId, accessToken, refreshToken }));
    return undefined;
  } catch (error) {
    logger.error(`Login Aktivo error: ${error}`);
    yield* put(actions.loginAktivoFailure());
    return "EXP-A01";
  }
}

/** Runs one sign-in at a time. A call that had to wait mostly finds the tracker signed in already. */
const signIn = queued(function* (isForced: boolean): SagaGenerator<Failure> {
  if (!isForced && (yield* select(selectors.getIsAktivoAuth)) && (yield* call(isSignedIn))) return undefined;
  if (!(yield* select(selectors.getIsAktivoInit))) yield* initAktivoSaga();
  const failure = yield* loadCredentials(isForced ? undefined : RETRIES_IN_TIME);
  // If there are no new credentials, those of an earlier sign-in may still work.
  return (yield* logIn()) ?? failure;
});

// ---- ways to start it ----

const withFailureReport = (step: () => SagaGenerator<Failure>) =>
  function* () {
    const failure = yield* step();
    if (failure) yield* put(actions.aktivoCallFailure(failure));
  };

export const fetchAktivoTokenSaga = withFailureReport(() => loadCredentials());
export const loginAktivoSaga = withFailureReport(logIn);
/** Requests new credentials even if the tracker is signed in. Web pages use them, too. */
export const renewSignIn = withFailureReport(() => signIn(true));

/**
 * Signs the tracker in if it isn't yet. Returns the error code if that fails. Call it before uploads, status checks and
 * connections.
 */
export function* ensureSignedIn(): SagaGenerator<Failure> {
  if (!(yield* select(selectors.getAktivoAgreedTnc))) return "EXP-E01";
  const { failure } = yield* race({ failure: call(signIn, false), isLate: delay(MAX_WAIT_MS) });
  return (yield* call(isSignedIn)) ? undefined : (failure ?? "EXP-E01");
}
