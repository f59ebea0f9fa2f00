// Texts of the tab bar for screen readers.
import "@/framework/spokenTexts";
import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: { UI_SPOKEN_UNREAD: "%{unread} unread" },
  zh: { UI_SPOKEN_UNREAD: "%{unread}則未讀" },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
