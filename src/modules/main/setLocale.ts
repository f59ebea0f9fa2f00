import { I18n } from "@/framework/texts";
import { setPageLanguage } from "@/platform/device/fonts";

/** The language of all texts from now on. What is drawn already follows when it's drawn again. */
export function setLocale(language: string): void {
  I18n.locale = language;
  setPageLanguage(language);
}
