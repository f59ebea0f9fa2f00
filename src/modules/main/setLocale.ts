import { I18n } from "@/framework/texts";
import { setPageLanguage } from "@/platform/device/fonts";

/** Sets the language of all texts. Open screens change when they render again. */
export function setLocale(language: string): void {
  I18n.locale = language;
  setPageLanguage(language);
}
