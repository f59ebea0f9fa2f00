import { mergeTexts } from "@/framework/texts";

mergeTexts({ en: { UI_CLOSE: "Close" }, zh: { UI_CLOSE: "關閉" } });
