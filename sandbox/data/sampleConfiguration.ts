// The configuration for the sample screens, which demonstrate the framework.
import type { AppInfo } from "./configuration";
import { reportingSettings } from "./reportingSettings";
import { serviceSettings } from "./serviceSettings";
import { chatSettings } from "./settings/live-chat-button";
import { tabs } from "./settings/tabs";

/** Treats the sandbox's pages as pages of the corporate site. */
const webPages = {
  trustedHosts: ["www.jov.example"],
  corpWebRouteWhiteListRegExp: ["/pages/"],
  corpWebRouteBlackListRegExp: ["/pages/partner"],
  corpWebCookieName: "customer",
};

export function sampleConfiguration(origin: string): AppInfo {
  const settings = serviceSettings(origin);
  return {
    appVersion: {},
    systemStatus: {},
    moduleConfig: {
      version: "samples.1",
      status: "VALID",
      entryPoint: { module: "sample", screen: "home" },
      modules: {
        ...settings,
        ...reportingSettings,
        "vimo-login": { localAuth: { timeout: 300 }, ...settings["vimo-login"] },
        "vimo-webview": { ...settings["vimo-webview"], ...webPages },
        "privacy-snapshot": {},
        sample: tabs("home", "cover", "settings"),
        "sample-web-pages": tabs("pages"),
        "live-chat-button": chatSettings(origin),
      },
    },
  };
}
