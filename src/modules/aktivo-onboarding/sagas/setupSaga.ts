// Brings the tracker in step with the customer: his terms, his sign-in on the platform, his sources, his steps.
import { call, put, select } from "typed-redux-saga";
import { actionRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { plainFailure } from "@/net/plainFailure";
import * as tracker from "@/platform/tracker";
import { getCustomerInsuredJovGoalPolicies } from "@/src/modules/vimo-home-revamp/selectors";
import type { ConsentDocument } from "@/src/modules/vimo-vhis/types";
import * as actions from "../actions/aktivoActions";
import { answerInTime } from "../answerInTime";
import { getAktivoTokenPath } from "../configSelectors";
import { logger } from "../logger";
import * as selectors from "../selectors";
import { fetchCredentials } from "../services/credentialsService";
import { keepCredentials, startTracker } from "../session";
import { fetchConnectInfoSaga, syncAktivoDataSaga } from "./statusSaga";

// ---- terms ----

/** The consents as the step bonus has read them. Without that feature nobody knows them. */
function readConsents(state: RootState): ConsentDocument {
  const areKnown = actionRegistry.getActionByName("getIsGetJovGoalPoliciesSuccess")?.(state);
  const consents = actionRegistry.getActionByName("getDisclaimerState")?.(state);
  if (!areKnown || !consents || consents.error) throw new Error("The customer's consents couldn't be read");
  return consents;
}

/** Its outcome is always announced: others wait for it. */
export function* checkAgreedTnc() {
  try {
    const customerState = yield* select(readConsents);
    const { policies = [], isAcceptedAktivoTnc = false } = customerState;
    const hasJovGoal = (yield* select(getCustomerInsuredJovGoalPolicies)).length > 0;
    const agreedJovGoalTnc = policies.some((policy) => policy.isAcceptedJovGoalTnc || policy.isAcceptedCorvelTnc);
    yield* put(actions.agreedAktivoTnc(isAcceptedAktivoTnc, agreedJovGoalTnc, hasJovGoal));
    yield* put(actions.checkAgreeAktivoTncSuccess({ customerState }));
  } catch (error) {
    logger.error(`Check agreed terms error: ${error}`);
    yield* put(actions.checkAgreeAktivoTncFailure());
  }
}

// ---- sign-in ----

export function* initAktivoSaga() {
  try {
    yield* call(answerInTime, startTracker);
    yield* put(actions.initAktivoSuccess());
  } catch (error) {
    logger.error(`Init Aktivo error: ${error}`);
    yield* put(actions.initAktivoFailure());
  }
}

export function* fetchAktivoTokenSaga() {
  try {
    const credentials = yield* call(fetchCredentials, yield* select(getAktivoTokenPath));
    if (!credentials) return;
    yield* put(actions.fetchAktivoTokenSuccess(credentials));
    yield* call(keepCredentials, credentials);
  } catch (error) {
    logger.error(`Fetch Aktivo token error: ${JSON.stringify(plainFailure(error))}`);
    yield* put(actions.aktivoCallFailure("EXP-E01"));
  }
}

export function* loginAktivoSaga() {
  const aktivoUserId = yield* select(selectors.getAktivoUserId);
  const accessToken = yield* select(selectors.getAktivoAccessToken);
  const refreshToken = yield* select(selectors.getAktivoRefreshToken);
  logger.info(`Login Aktivo, user id: ${aktivoUserId}`);
  if (!aktivoUserId || !accessToken) return;
  try {
    yield* call(answerInTime, () => tracker.authenticateUser(aktivoUserId, accessToken, refreshToken));
    yield* put(actions.loginAktivoSuccess({ aktivoUserId, accessToken, refreshToken }));
  } catch (error) {
    logger.error(`Login Aktivo error: ${error}`);
    yield* put(actions.loginAktivoFailure());
    yield* put(actions.aktivoCallFailure("EXP-A01"));
  }
}

// ---- all of it ----

export function* setupAktivo() {
  yield* checkAgreedTnc();
  yield* initAktivoSaga();
  if (!(yield* select(selectors.getAktivoAgreedTnc)) || !(yield* select(selectors.getIsAktivoInit))) {
    yield* put(actions.fetchConnectInfoFailure());
    return;
  }
  try {
    yield* fetchAktivoTokenSaga();
    yield* loginAktivoSaga();
    yield* fetchConnectInfoSaga();
    yield* syncAktivoDataSaga();
  } catch (error) {
    logger.error(`Setup Aktivo Error: ${error}`);
  }
}
