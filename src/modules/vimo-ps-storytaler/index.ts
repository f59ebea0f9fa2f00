import { audioModule } from "@/src/shared/partners/audio/audioModule";

export const { init, appendServerConfig } = audioModule({
  moduleName: "vimo-ps-storytaler",
  screenName: "storytalerWebView",
  link: { path: "storytaler-health", name: "DEEPLINK_TO_STORYTALER_HEALTH_WEBVIEW" },
});
