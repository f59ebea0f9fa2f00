import { actionRegistry, reducerRegistry } from "@/framework/registries";
import { validateAdditionalAccessToken } from "@/net/auth/additionalTokens";
import {
  getAdditionalAccessTokens,
  getIsLogin,
  getJovId,
  getRefreshToken,
  getToken,
  getTokenExpireIn,
  getTokenFetchTime,
} from "@/net/auth/authSelectors";
import {
  getAdditionalAccessTokenRefreshFailurePrompt,
  getTimeoutInSeconds,
  getUserConfigApiUrl,
} from "@/net/auth/loginConfigSelectors";
import { refreshToken } from "@/net/auth/refreshToken";
import { fetchAccessTokenSuccess, signOut } from "@/net/auth/tokenActions";
import { tokenRefreshRequired } from "@/net/auth/tokenAge";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { configReducer, definition } from "./definition";
import { showPasscode } from "./showPasscode";
import "./texts";

export { appendServerConfig } from "./definition";

export function init(): void {
  reducerRegistry.register(definition.moduleName, "config", configReducer);

  actionRegistry.register(null, "signOut", signOut);
  actionRegistry.register(null, "saveToken", fetchAccessTokenSuccess);
  actionRegistry.register(null, "showPasscode", showPasscode);
  actionRegistry.register(null, "getToken", getToken);
  actionRegistry.register(null, "getAdditionalAccessTokens", getAdditionalAccessTokens);
  actionRegistry.register(null, "getRefreshToken", getRefreshToken);
  actionRegistry.register(null, "getIsLogin", getIsLogin);
  actionRegistry.register(null, "getTimeoutInSeconds", getTimeoutInSeconds);
  actionRegistry.register(null, "getUserConfigApiUrl", getUserConfigApiUrl);
  actionRegistry.register(null, "duVirFetchWithToken", duVirFetchWithToken);
  actionRegistry.register(null, "tokenRefreshRequired", tokenRefreshRequired);
  actionRegistry.register(null, "refreshToken", refreshToken);
  actionRegistry.register(null, "getTokenExpireIn", getTokenExpireIn);
  actionRegistry.register(null, "getTokenFetchTime", getTokenFetchTime);
  actionRegistry.register(null, "validateAdditionalAccessToken", validateAdditionalAccessToken);
  actionRegistry.register(
    null,
    "getAdditionalAccessTokenRefreshFailurePrompt",
    getAdditionalAccessTokenRefreshFailurePrompt,
  );
  actionRegistry.register(null, "getJovId", getJovId);
}
