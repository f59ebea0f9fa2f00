import type { RootState } from "@/framework/state";
import { buildSetting } from "@/platform/device/buildSettings";

/** The hosts whose pages may have tokens and customers' data. Until the server names them, those of the build. */
export const getTrustedHosts = (state: RootState): readonly string[] =>
  state["vimo-webview"]?.config?.trustedHosts ?? buildSetting("TRUSTED_HOSTS").split(",");
