// Loads the sample screens, which try out what the framework offers.
import type { AppInfo } from "./configuration";
import { serviceSettings } from "./serviceSettings";

const tabs = (...screens: string[]) => ({ ui: { bottomTab: { screens } } });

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
        "vimo-login": { localAuth: { timeout: 300 }, ...settings["vimo-login"] },
        "privacy-snapshot": {},
        sample: tabs("home", "cover", "settings"),
        "sample-web-pages": tabs("pages"),
        "live-chat-button": tabs("webView"),
      },
    },
  };
}
