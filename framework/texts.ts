// The one table of texts. Every feature lays its English and Chinese texts over it when it loads; a key that
// comes twice takes the later text.
import { warnDevelopers } from "./warnDevelopers";

/** Every text that the code can name. Who merges some declares them, too, or `t` doesn't take their keys. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface KnownTexts {}
export type TextKey = keyof KnownTexts;

/** What may follow the beginning of a key that is put together. */
export type KeyAfter<Beginning extends string, Key = TextKey> = Key extends `${Beginning}${infer End}` ? End : never;

interface Options {
  /** When another language than the current one is wanted. */
  locale?: string;
  /** Values for the placeholders, written `{{name}}` or `%{name}`. */
  [placeholder: string]: unknown;
}

const english = new Map<string, string>();
const chinese = new Map<string, string>();

const PLACEHOLDER = /\{\{(\w+)\}\}|%\{(\w+)\}/g;

/** What Chinese lacks is answered in English, and an unknown key with "". */
export function t(key: TextKey, options: Options = {}): string {
  const { locale = I18n.locale } = options;
  const text = (locale.startsWith("zh") && chinese.get(key)) || english.get(key);
  if (text === undefined) warnDevelopers(`No file that is loaded has the text "${key}"`);
  return (text ?? "").replace(PLACEHOLDER, (placeholder, a, b) => String(options[a ?? b] ?? placeholder));
}

/** The current language, and the texts in it. */
export const I18n = { locale: "en", t };

/** Both languages have the same keys. */
interface Languages<Key extends string> {
  en: Record<Key, string>;
  zh: Record<NoInfer<Key>, string>;
}

/**
 *   const texts = mergeTexts({ en: { UI_HELLO: "Hello" }, zh: { UI_HELLO: "你好" } });
 *
 *   declare module "@/framework/texts" {
 *     interface KnownTexts extends Readonly<typeof texts> {}
 *   }
 */
export function mergeTexts<Key extends string>({ en, zh }: Languages<Key>): Record<Key, string> {
  for (const [key, text] of Object.entries<string>(en)) english.set(key, text);
  for (const [key, text] of Object.entries<string>(zh)) chinese.set(key, text);
  return en;
}
