import type { RootState } from "@/framework/state";
import { buildSetting } from "@/platform/device/buildSettings";

/**
 * The hosts whose pages may receive tokens and customers' data. Until the server sends a list, the one in the build
 * settings counts.
 */
export const getTrustedHosts = (state: RootState): readonly string[] =>
  state["vimo-webview"]?.config?.trustedHosts ?? buildSetting("TRUSTED_HOSTS").split(",");
