import { tabs } from "./tabs";

export const pushSettings = () => ({
  ...tabs("home"),
  // The vendor's.
  sfmc: { appId: "vimo-sit", inbox: true },
  // Around the web page that a message leads to.
  webviewDeepLink: { host: "vimo-webview", query: { url: "${url}", label: { en: "Notifications", zh: "通知" } } },
});
