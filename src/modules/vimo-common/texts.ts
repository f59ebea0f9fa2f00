import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({ en: { UI_CLOSE: "Close" }, zh: { UI_CLOSE: "關閉" } });

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
