import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: { UI_HOME_TABS_ASK_VIMO: "Ask Vimo", UI_CHATBOT_CLOSE: "Close" },
  zh: { UI_HOME_TABS_ASK_VIMO: "與Vimo對話", UI_CHATBOT_CLOSE: "關閉" },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
