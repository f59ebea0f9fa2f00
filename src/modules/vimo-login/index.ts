import { actionRegistry, reducerRegistry } from "@/framework/registries";
import {
  getAdditionalAccessTokens,
  getIsLogin,
  getJovId,
  getRefreshToken,
  getToken,
  getTokenExpireIn,
  getTokenFetchTime,
} from "@/net/auth/authSelectors";
import { getTimeoutInSeconds } from "@/net/auth/loginConfigSelectors";
import { signOut } from "@/net/auth/tokenActions";
import { configReducer, definition } from "./definition";
import { showPasscode } from "./showPasscode";

export { appendServerConfig } from "./definition";

export function init(): void {
  reducerRegistry.register(definition.moduleName, "config", configReducer);

  actionRegistry.register(null, "signOut", signOut);
  actionRegistry.register(null, "showPasscode", showPasscode);
  actionRegistry.register(null, "getToken", getToken);
  actionRegistry.register(null, "getAdditionalAccessTokens", getAdditionalAccessTokens);
  actionRegistry.register(null, "getRefreshToken", getRefreshToken);
  actionRegistry.register(null, "getIsLogin", getIsLogin);
  actionRegistry.register(null, "getTimeoutInSeconds", getTimeoutInSeconds);
  actionRegistry.register(null, "getTokenExpireIn", getTokenExpireIn);
  actionRegistry.register(null, "getTokenFetchTime", getTokenFetchTime);
  actionRegistry.register(null, "getJovId", getJovId);
}
