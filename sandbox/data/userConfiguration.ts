// What the app becomes once a customer has signed in.
import type { AppInfo } from "./configuration";
import type { Customer } from "./customers";

/** The chat, whose tab comes last. */
export const chatSettings = (origin: string) => ({
  chatbotUrl: { en: `${origin}/web/en/chat`, zh: `${origin}/web/zh/chat` },
  ui: { bottomTab: { screens: ["webView"] } },
});

export function userConfiguration(origin: string, { record, loginId }: Customer): AppInfo & Record<string, unknown> {
  return {
    appVersion: {},
    systemStatus: {},
    moduleConfig: {
      version: "customer.1",
      status: "VALID",
      entryPoint: { module: "vimo-home-revamp", screen: "home" },
      modules: {
        "vimo-home-revamp": {
          startPageUrl: { en: `${origin}/web/en/start`, zh: `${origin}/web/zh/start` },
          ui: { bottomTab: { screens: ["home"] } },
        },
        "privacy-snapshot": {},
        "live-chat-button": chatSettings(origin),
      },
    },
    consumerLogin: { loginId, ...record },
  };
}
