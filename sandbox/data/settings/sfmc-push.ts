import { tabs } from "./tabs";

export const pushSettings = () => ({
  ...tabs("home"),
  // For the push service's SDK.
  sfmc: { appId: "vimo-sit", inbox: true },
  // Opens the web addresses in messages inside the app.
  webviewDeepLink: { host: "vimo-webview", query: { url: "${url}", label: { en: "Notifications", zh: "通知" } } },
});
