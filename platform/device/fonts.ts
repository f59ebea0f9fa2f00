// The faces "SourceSansPro-Regular", "-SemiBold" and "-Bold". On phones they are built into the app
// (see `app.config.ts`), which has the system's own face for Chinese.

let language = "en";

/** For the browser, which forms Chinese characters by it, and for what a phone would draw in its own language. */
export function setPageLanguage(next: string): void {
  language = next;
}

export const pageLanguage = (): string => language;
