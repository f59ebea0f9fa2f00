import { mergeTexts } from "@/framework/texts";

mergeTexts({
  en: { UI_CLOSE: "Close", UI_TNC: "Terms and Conditions", UI_I_AGREE: "I Agree" },
  zh: { UI_CLOSE: "關閉", UI_TNC: "條款及細則", UI_I_AGREE: "我同意" },
});
