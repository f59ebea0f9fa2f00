import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import type { NamedOperations } from "@/framework/state";
import { withBackPressToExit } from "@/framework/wrappers/withBackPressToExit";
import { validateAdditionalAccessToken } from "@/net/auth/additionalTokens";
import * as auth from "@/net/auth/authSelectors";
import {
  getAdditionalAccessTokenRefreshFailurePrompt,
  getTimeoutInSeconds,
  getUserConfigApiUrl,
} from "@/net/auth/loginConfigSelectors";
import { refreshToken } from "@/net/auth/refreshToken";
import { fetchAccessTokenSuccess, signOut } from "@/net/auth/tokenActions";
import { tokenRefreshRequired } from "@/net/auth/tokenAge";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { deepLinkToLoginFailureWebview, deepLinkToPreLoginProfile } from "./actions/deepLinkActions";
import { fetchUserConfigSuccess } from "./actions/userActions";
import { configReducer, definition } from "./definition";
import { userReducer } from "./reducers/userReducer";
import { authSaga } from "./sagas/authSaga";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { loginSaga } from "./sagas/loginSaga";
import { userSaga } from "./sagas/userSaga";
import { localAuthScreenBinding } from "./screens/localAuthScreen";
import { loginFailureWebViewBinding } from "./screens/loginFailureWebView";
import { loginHomeScreenBinding } from "./screens/loginHomeScreen";
import { loginWebViewScreenBinding } from "./screens/loginWebViewScreen";
import { onGetCustomerStateRequest, onSetCustomerStateRequest } from "./services/termsOperations";
import { hidePasscode, showPasscode } from "./showPasscode";
import "@/src/shared/identity/texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const operations = { showPasscode, getToken: auth.getToken, getIsLogin: auth.getIsLogin, getTimeoutInSeconds };

const operationsForOthers: Partial<NamedOperations> = {
  signIn: fetchUserConfigSuccess,
  signOut,
  saveToken: fetchAccessTokenSuccess,
  hidePasscode,
  getAdditionalAccessTokens: auth.getAdditionalAccessTokens,
  getRefreshToken: auth.getRefreshToken,
  getUserConfigApiUrl,
  duVirFetchWithToken,
  tokenRefreshRequired,
  refreshToken,
  getTokenExpireIn: auth.getTokenExpireIn,
  getTokenFetchTime: auth.getTokenFetchTime,
  validateAdditionalAccessToken,
  getAdditionalAccessTokenRefreshFailurePrompt,
  onGetCustomerStateRequest,
  onSetCustomerStateRequest,
  getJovId: auth.getJovId,
};

/**
 * Wraps the home screen for maintenance and upgrades. The system feature offers these wrappers. Without it, only
 * `withBackPressToExit` wraps the screen.
 */
function guardedHome() {
  const withAppUpdate = actionRegistry.getActionByName("wrapAppUpdateHOC")?.({ isWrappedBySystemConfigHOC: true });
  const withSystemConfig = actionRegistry.getActionByName("wrapSystemConfigHOC")?.();
  const home = withBackPressToExit(loginHomeScreenBinding);
  const gated = withAppUpdate?.(home) ?? home;
  return withSystemConfig?.(gated) ?? gated;
}

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "user", userReducer);

  sagaRegistry.register(moduleName, "auth", authSaga);
  sagaRegistry.register(moduleName, "user", userSaga);
  sagaRegistry.register(moduleName, "login", loginSaga);

  screenRegistry.register(loginWebViewScreenBinding);
  screenRegistry.register(guardedHome());
  screenRegistry.register(localAuthScreenBinding);
  screenRegistry.register(loginFailureWebViewBinding);

  actionRegistry.registerAll(operations);
  actionRegistry.registerForOthers(operationsForOthers);

  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  deepLinkActionRegistry.register(null, `${moduleName}/preLoginProfile`, deepLinkToPreLoginProfile);
  deepLinkActionRegistry.register(null, `${moduleName}/loginFailureWebview`, deepLinkToLoginFailureWebview);
}
