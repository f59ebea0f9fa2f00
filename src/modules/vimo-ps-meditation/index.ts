import { audioModule } from "@/src/shared/partners/audio/audioModule";

export const { init, appendServerConfig } = audioModule({
  moduleName: "vimo-ps-meditation",
  screenName: "meditationWebView",
  link: { path: "neurum-health", name: "DEEPLINK_TO_NEURUM_HEALTH_WEBVIEW" },
});
