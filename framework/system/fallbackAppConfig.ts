// The built-in configuration. It needs no network, and opens the screen that says that the start has failed.

import { buildSetting } from "@/platform/device/buildSettings";
import type { PreLoginConfig } from "./types";

export const fallbackAppConfig = {
  appVersion: {},
  systemStatus: {},
  moduleConfig: {
    version: "bundle.prod",
    entryPoint: { module: "app-start-failure", screen: "home" },
    modules: {
      "app-start-failure": {
        // Opens if the server refuses a customer after the sign-in
        loginErrorDeepLink: {
          host: "vimo-login/loginFailureWebview",
          query: {
            url: `${buildSetting("PUBLIC_WEB_URL")}/\${language}/iam-fe/vimo/login-fail/\${reasonCode}`,
            isHideTopbarCloseButton: true,
            label: { en: "LOGIN", zh: "登入" },
          },
        },
      },
      "main-log": { flushLogInterval: 5000, flushLogCount: 5, logQueueSize: 180, logLevel: "info" },
      "main-logger-console": {},
      "main-logger-appinsight": { isLogEnabled: true },
    },
  },
} satisfies PreLoginConfig;
