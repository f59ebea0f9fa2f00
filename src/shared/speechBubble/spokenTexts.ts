// What the tab bar says to screen readers only.
import "@/framework/spokenTexts";
import { mergeTexts } from "@/framework/texts";

mergeTexts({
  en: { UI_SPOKEN_UNREAD: "%{unread} unread" },
  zh: { UI_SPOKEN_UNREAD: "%{unread}則未讀" },
});
