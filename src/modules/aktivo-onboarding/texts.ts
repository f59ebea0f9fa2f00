import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: {
    UI_USER_PROFILE_TRACKER: "Trackers",
    UI_USER_PROFILE_HEALTH_KIT: "Health",
    UI_USER_PROFILE_GOOGLE_FIT: "Google Fit",
    UI_SPOKEN_SOURCE_CONNECTED: "{{source}} is connected",
  },
  zh: {
    UI_USER_PROFILE_TRACKER: "追蹤器",
    UI_USER_PROFILE_HEALTH_KIT: "健康",
    UI_USER_PROFILE_GOOGLE_FIT: "Google 健身",
    UI_SPOKEN_SOURCE_CONNECTED: "已連接{{source}}",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
