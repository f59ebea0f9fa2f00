// The PIN screens' texts for screen readers. They say how many digits were entered, never which.
import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: {
    UI_SPOKEN_PASSCODE_BACKSPACE: "backspace",
    UI_SPOKEN_PASSCODE_CLOSE: "Close",
    UI_SPOKEN_PASSCODE_ENTERED: "%{count} of %{length} digits entered",
  },
  zh: {
    UI_SPOKEN_PASSCODE_BACKSPACE: "刪除",
    UI_SPOKEN_PASSCODE_CLOSE: "關閉",
    UI_SPOKEN_PASSCODE_ENTERED: "已輸入%{count}位數字，共%{length}位",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
