// A part of the browser's local storage. Web pages in the app's frames share that storage, so the app's keys have
// prefixes.
export class BrowserStorage {
  constructor(private readonly prefix: () => string) {}

  get = (key: string): string | null => window.localStorage.getItem(this.prefix() + key);
  set = (key: string, text: string): void => window.localStorage.setItem(this.prefix() + key, text);
  remove = (key: string): void => window.localStorage.removeItem(this.prefix() + key);

  keys(): string[] {
    const prefix = this.prefix();
    return Object.keys(window.localStorage)
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
  }

  clear(): void {
    for (const key of this.keys()) this.remove(key);
  }
}
