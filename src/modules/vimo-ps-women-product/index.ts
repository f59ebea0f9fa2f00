import { leadFormModule } from "@/src/shared/partners/leadFormModule";

export const { init, appendServerConfig } = leadFormModule({
  moduleName: "vimo-ps-women-product",
  screenName: "leadGenerationWebView",
  link: { path: "leadgeneration-webview", name: "DEEPLINK_TO_LEADFORM_WEBVIEW" },
});
