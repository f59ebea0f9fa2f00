// What the app starts with before anybody has signed in.
import type { AppInfo } from "./configuration";
import { serviceSettings } from "./serviceSettings";

export function preLoginConfiguration(origin: string): AppInfo {
  const { system, "vimo-webview": webView } = serviceSettings(origin);
  return {
    appVersion: {},
    systemStatus: {},
    moduleConfig: {
      version: "sandbox.1",
      status: "VALID",
      entryPoint: { module: "system" },
      modules: {
        system: { ...system, reqHeaderXRequestedWith: "hk.jov.vimo" },
        "main-log": { logLevel: "info" },
        "main-logger-appinsight": { isLogEnabled: true },
        "vimo-webview": { ...webView, trustedHosts: [new URL(origin).hostname] },
      },
    },
  };
}
