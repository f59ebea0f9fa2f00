// What the tab bar and the speech bubble say to screen readers only.
import { mergeTexts } from "@/framework/texts";

mergeTexts({
  en: { UI_SPOKEN_CLOSE: "Close", UI_SPOKEN_NEW: "new", UI_SPOKEN_UNREAD: "%{unread} unread" },
  zh: { UI_SPOKEN_CLOSE: "關閉", UI_SPOKEN_NEW: "有新內容", UI_SPOKEN_UNREAD: "%{unread}則未讀" },
});
