// Loads the sample screens, which try out what the framework offers.
import type { AppInfo } from "./configuration";

const tabs = (...screens: string[]) => ({ ui: { bottomTab: { screens } } });

export const sampleConfiguration: AppInfo = {
  appVersion: {},
  systemStatus: {},
  moduleConfig: {
    version: "samples.1",
    status: "VALID",
    entryPoint: { module: "sample", screen: "home" },
    modules: {
      system: {},
      "vimo-login": { localAuth: { timeout: 300 } },
      "privacy-snapshot": {},
      sample: tabs("home", "cover", "settings"),
      "live-chat-button": tabs("webView"),
    },
  },
};
