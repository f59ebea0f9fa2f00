// Stores all texts. Each feature adds its English and Chinese texts when it loads, and replaces existing keys.
import { warnDevelopers } from "./warnDevelopers";

/** The keys that `t` accepts. Declare your keys here when you merge texts. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface KnownTexts {}
export type TextKey = keyof KnownTexts;

/** The possible endings of keys that start with `Beginning`, for code that puts a key together from two parts. */
export type KeyAfter<Beginning extends string, Key = TextKey> = Key extends `${Beginning}${infer End}` ? End : never;

interface Options {
  /** The default is the current language. */
  locale?: string;
  /** Values for placeholders, which are written `{{name}}` or `%{name}`. */
  [placeholder: string]: unknown;
}

const english = new Map<string, string>();
const chinese = new Map<string, string>();

const PLACEHOLDER = /\{\{(\w+)\}\}|%\{(\w+)\}/g;

/** Returns the English text if the Chinese one is missing, and "" for an unknown key. */
export function t(key: TextKey, options: Options = {}): string {
  const { locale = I18n.locale } = options;
  const text = (locale.startsWith("zh") && chinese.get(key)) || english.get(key);
  if (text === undefined) warnDevelopers(`The text "${key}" is missing, or its file isn't loaded`);
  return (text ?? "").replace(PLACEHOLDER, (placeholder, a, b) => String(options[a ?? b] ?? placeholder));
}

/** The current language, and `t` for it. */
export const I18n = { locale: "en", t };

/** Both languages must have the same keys. */
interface Languages<Key extends string> {
  en: Record<Key, string>;
  zh: Record<NoInfer<Key>, string>;
}

/**
 * Adds texts in both languages. Declare their keys:
 *   const texts = mergeTexts({ en: { UI_HELLO: "Hello" }, zh: { UI_HELLO: "你好" } });
 *   declare module "@/framework/texts" {
 *     interface KnownTexts extends Readonly<typeof texts> {}
 *   }
 */
export function mergeTexts<Key extends string>({ en, zh }: Languages<Key>): Record<Key, string> {
  for (const [key, text] of Object.entries<string>(en)) english.set(key, text);
  for (const [key, text] of Object.entries<string>(zh)) chinese.set(key, text);
  return en;
}
