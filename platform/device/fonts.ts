// Phones need no font rules: the app contains the faces "SourceSansPro-Regular", "-SemiBold" and "-Bold" (see
// `app.config.ts`), and Chinese text uses the system's font. So this file only stores the language.

let language = "en";

/** Sets the page's language. Browsers choose the shape of Chinese characters by it. */
export function setPageLanguage(next: string): void {
  language = next;
}

export const pageLanguage = (): string => language;
