// The faces "SourceSansPro-Regular", "-SemiBold" and "-Bold". On phones they are built into the app
// (see `app.config.ts`), which has the system's own face for Chinese.

/** Tells the browser which forms Chinese characters take and how to read the page aloud. Phones know. */
export function setPageLanguage(_language: string): void {}
