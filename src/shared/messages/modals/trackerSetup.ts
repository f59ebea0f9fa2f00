// Reads the content of the tracker set-up overlay, which its link contains as JSON.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import type { MultiLanguageText } from "@/net/multiLanguage";

interface TrackerSetupItem {
  id: string;
  /** The key of a built-in picture, or an address. */
  image: string;
  desc: MultiLanguageText;
}

export interface TrackerSetupButton {
  id: string;
  isPrimary: boolean;
  text: MultiLanguageText;
  gaText: string;
  deepLink: string;
  closeModal: boolean;
}

interface TrackerSetup {
  titleImage: string;
  title: MultiLanguageText;
  subtitle: MultiLanguageText;
  items: TrackerSetupItem[];
  buttons: TrackerSetupButton[];
}

type Fields = Readonly<Record<string, unknown>>;

const text = (value: unknown): string => (typeof value === "string" ? value : "");

const multiLanguage = (value: unknown): MultiLanguageText =>
  isPlainObject(value)
    ? Object.fromEntries(Object.entries(value).map(([language, entry]) => [language, text(entry)]))
    : text(value);

const list = <Entry>(value: unknown, read: (fields: Fields, id: string) => Entry): Entry[] =>
  (Array.isArray(value) ? value : [])
    .filter(isPlainObject)
    .map((fields: Fields, index) => read(fields, text(fields.id) || String(index)));

function parse(config: string): unknown {
  try {
    return JSON.parse(config);
  } catch {
    return undefined;
  }
}

export function readTrackerSetup(config = ""): TrackerSetup | undefined {
  const record = parse(config);
  if (!isPlainObject(record)) return undefined;
  const { titleImage, title, subtitle, items, buttons } = record as Fields;
  return {
    titleImage: text(titleImage),
    title: multiLanguage(title),
    subtitle: multiLanguage(subtitle),
    items: list(items, ({ image, desc }, id) => ({ id, image: text(image), desc: multiLanguage(desc) })),
    buttons: list(buttons, ({ style, closeModal, ...fields }, id) => ({
      id,
      isPrimary: style === "blueButton",
      text: multiLanguage(fields.text),
      gaText: text(fields.gaText),
      deepLink: text(fields.deepLink),
      closeModal: closeModal === true,
    })),
  };
}
