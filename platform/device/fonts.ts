// Only stores the language. Phones have the faces "SourceSansPro-Regular", "-SemiBold" and "-Bold" in the app (see
// `app.config.ts`), and use the system's font for Chinese.

let language = "en";

/** Sets the page's language. Browsers choose the shape of Chinese characters by it. */
export function setPageLanguage(next: string): void {
  language = next;
}

export const pageLanguage = (): string => language;
