// Exchanges the sign-in page's codes for tokens. Signs the customer out if that fails, or after a change of their login
// details.
import { call, fork, put, select, takeLatest } from "typed-redux-saga";
import { APP_START_COMPLETED } from "@/framework/actionTypes";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { addSignOutWarnings } from "@/framework/loadModules";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { LOGIN_PROCESS, logger } from "@/net/auth/loginLog";
import { requestToken } from "@/net/auth/requestToken";
import { fetchAccessTokenFailure, signOut } from "@/net/auth/tokenActions";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { uuid } from "@/platform/crypto/uuid";
import { openUrl } from "@/platform/links/links";
import { findOpenScreenId, isOpenScreen } from "@/platform/navigation/navigation";
import { getCustomerProfileModal, getReloginDialogDeepLink } from "@/src/modules/vimo-customer-profile/selectors";
import { checkForceLogout } from "@/src/shared/customer/actions/permissionActions";
import {
  fetchAccessTokenRequest,
  fetchAccessTokenStarted,
  updateForceLogoutFlag,
} from "@/src/shared/identity/actions/authActions";
import { showMessage } from "@/src/shared/identity/passcode/alerts";
import { getIsForceLogout, getIsNoAlert } from "@/src/shared/identity/selectors";
import { guarded } from "@/src/utils/guarded";
import { sessionSaga } from "./sessionSaga";

/** Returns a function that returns false once this sign-in page has closed. The next one may be another customer's. */
function rememberSignInPage(): () => boolean {
  const page = findOpenScreenId("vimo-login/login");
  return () => !page || isOpenScreen(page);
}

/** Exchanges the codes for tokens. `requestToken` dispatches the tokens, or the failure. */
function* fetchAccessTokenSaga({ payload: { authCodes } }: ReturnType<typeof fetchAccessTokenRequest>) {
  yield* put(fetchAccessTokenStarted());
  const exchange = uuid();
  logger.mark(exchange);
  logger.info("Get Vimo app & Tivara refresh token - start.", LOGIN_PROCESS);
  try {
    yield* call(requestToken, authCodes.code, authCodes.additionalAuthCodes, rememberSignInPage());
  } catch {
    // `requestToken` has dispatched the failure already.
  } finally {
    const duration = logger.measure(exchange);
    logger.info(`Get Vimo app & Tivara refresh token - finish, duration: ${duration}ms`, LOGIN_PROCESS);
    logger.clearMarks(exchange);
    logger.clearMarks(LOGIN_PROCESS);
  }
}

/** Shows a message before the sign-out, because the customer would otherwise think that their password was wrong. */
function* fetchAccessTokenFailureSaga({ payload }: ReturnType<typeof fetchAccessTokenFailure>) {
  logger.error(`The sign-in failed: ${JSON.stringify(payload)}`, LOGIN_PROCESS);
  yield* call(showMessage, t("UI_ERROR_SIGN_IN_FAILED"), t("VIMO_APP_TITLE"));
  yield* put(signOut(true));
}

/** Signs the customer out if a page has changed their login details, and they haven't signed in again since. */
function* forceLogoutSaga() {
  if (!(yield* select(getIsForceLogout))) return;
  const language = yield* select(getLanguage);
  const texts = yield* select(getCustomerProfileModal);
  const title = resolveMultiLangStringByLang(texts?.logoutPopupTitle, language) || t("VIMO_APP_TITLE");
  const reason = resolveMultiLangStringByLang(texts?.logoutPopupText, language) || t("UI_ERROR_REFRESH_TOKEN_FAILED");
  const message = addSignOutWarnings(reason);
  yield* put(updateForceLogoutFlag(false));
  yield* put(signOut(true));
  // The customer may have just entered the PIN. Without a reason, they would think that it was wrong.
  yield* call(showMessage, message, title);
}

function* forceLogoutDialogueSaga() {
  if (!(yield* select(getIsForceLogout))) return;
  const dialog = yield* select(getReloginDialogDeepLink);
  const isNoAlert = yield* select(getIsNoAlert);
  yield* call(openUrl, `${globalAppConfigs().urlScheme}://${dialog}?isNoAlert=${isNoAlert}`);
}

export function* authSaga() {
  yield* fork(sessionSaga);
  yield* takeLatest(fetchAccessTokenRequest, guarded(fetchAccessTokenSaga));
  yield* takeLatest(fetchAccessTokenFailure, guarded(fetchAccessTokenFailureSaga));
  yield* takeLatest(APP_START_COMPLETED, guarded(forceLogoutSaga));
  yield* takeLatest(checkForceLogout, guarded(forceLogoutDialogueSaga));
}
