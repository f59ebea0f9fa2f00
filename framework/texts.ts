// The one table of texts. Every feature lays its English and Chinese texts over it when it loads; a key that
// comes twice takes the later text.
export type Texts = Readonly<Record<string, string>>;

interface Options {
  /** When another language than the current one is wanted. */
  locale?: string;
  /** Values for the placeholders, written `{{name}}` or `%{name}`. */
  [placeholder: string]: unknown;
}

// Keys also come from the configuration, and a plain record would know "constructor".
const english = new Map<string, string>();
const chinese = new Map<string, string>();

const PLACEHOLDER = /\{\{(\w+)\}\}|%\{(\w+)\}/g;

/** What Chinese lacks is answered in English, and an unknown key with "". */
export function t(key: string, options: Options = {}): string {
  const { locale = I18n.locale } = options;
  const text = (locale.startsWith("zh") && chinese.get(key)) || english.get(key) || "";
  return text.replace(PLACEHOLDER, (placeholder, a, b) => String(options[a ?? b] ?? placeholder));
}

/** The current language, and the texts in it. */
export const I18n = { locale: "en", t };

export function mergeTexts({ en, zh }: { en: Texts; zh: Texts }): void {
  for (const key of Object.keys(en)) english.set(key, en[key] as string);
  for (const key of Object.keys(zh)) chinese.set(key, zh[key] as string);
}
