import { tabs } from "./tabs";

export const pushSettings = () => ({
  ...tabs("home"),
  // For the push service's SDK.
  sfmc: { appId: "vimo-sit", inbox: true },
  // The web page screen for messages that contain an address.
  webviewDeepLink: { host: "vimo-webview", query: { url: "${url}", label: { en: "Notifications", zh: "通知" } } },
});
