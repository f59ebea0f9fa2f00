// The one table of texts. Every feature lays its English and Chinese texts over it when it loads; a key that
// comes twice takes the later text.
import { type TranslateOptions, I18n as Translations } from "i18n-js";

export type Texts = Readonly<Record<string, string>>;

/** Its `locale` is the current language. What Chinese lacks is answered in English, and an unknown key with "". */
export const I18n = new Translations(
  {},
  {
    defaultLocale: "en",
    enableFallback: true,
    // Keys are flat: a dot in one is just a dot.
    defaultSeparator: "\n",
  },
);
I18n.missingTranslation.register("message", () => "");

// Without a prototype: some keys come from the configuration.
const english: Record<string, string> = Object.create(null);
const chinese: Record<string, string> = Object.create(null);
I18n.translations = { en: english, zh: chinese };

export function mergeTexts({ en, zh }: { en: Texts; zh: Texts }): void {
  Object.assign(english, en);
  Object.assign(chinese, zh);
}

/** `options` hold values for placeholders, and `locale` when another language than the current one is wanted. */
export const t = (key: string, options?: TranslateOptions): string => I18n.t(key, options);
