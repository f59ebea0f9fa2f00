// Texts that screen readers announce for icons without a label.
import { mergeTexts } from "./texts";

const texts = mergeTexts({
  en: {
    UI_SPOKEN_BACK: "Back",
    UI_SPOKEN_CLOSE: "Close",
    UI_SPOKEN_DISMISS: "Dismiss",
    UI_SPOKEN_LANGUAGE: "Language",
    UI_SPOKEN_LOADING: "Loading",
    UI_SPOKEN_NEW: "new",
    UI_SPOKEN_NEXT_PAGE: "Next, {{page}} of {{pages}}",
    UI_SPOKEN_REQUIRED: "{{field}}, required",
  },
  zh: {
    UI_SPOKEN_BACK: "返回",
    UI_SPOKEN_CLOSE: "關閉",
    UI_SPOKEN_DISMISS: "移除",
    UI_SPOKEN_LANGUAGE: "語言",
    UI_SPOKEN_LOADING: "載入中",
    UI_SPOKEN_NEW: "有新內容",
    UI_SPOKEN_NEXT_PAGE: "下一頁，現為第 {{page}} 頁，共 {{pages}} 頁",
    UI_SPOKEN_REQUIRED: "{{field}}，必填",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
