import { mergeTexts } from "@/framework/texts";

mergeTexts({ en: { UI_USER_SETTINGS: "Settings" }, zh: { UI_USER_SETTINGS: "設定" } });
