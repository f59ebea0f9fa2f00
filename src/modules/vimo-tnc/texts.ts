import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: { UI_TNC_REQUIRED: "Required", UI_TNC_OPTIONAL: "Optional" },
  zh: { UI_TNC_REQUIRED: "必須同意", UI_TNC_OPTIONAL: "可選擇同意" },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
