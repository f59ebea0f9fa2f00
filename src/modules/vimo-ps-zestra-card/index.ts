import { leadFormModule } from "@/src/shared/partners/leadFormModule";

export const { init, appendServerConfig } = leadFormModule({
  moduleName: "vimo-ps-zestra-card",
  screenName: "zestraWebView",
  link: { path: "zestra-webview", name: "DEEPLINK_TO_ZESTRA_WEBVIEW" },
});
