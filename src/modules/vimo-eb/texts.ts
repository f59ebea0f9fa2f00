/*
 * Adds the policy details title in both languages to the app's texts.
 */
import { mergeTexts } from "@/framework/texts";

mergeTexts({
  en: { UI_EB_POLICY_DETAILS_TITLE: "Policy Details" },
  zh: { UI_EB_POLICY_DETAILS_TITLE: "保單內容" },
});
