// The path of the screen or web page in view and of the one before it, for those who ask outside the store.

let currentScreenId = "";
let previousScreenId = "";

const contains = (path: string, parts: readonly string[]) => parts.some((part) => path.includes(part));

export const ScreenIdStack = {
  screenAppear(path: string): void {
    previousScreenId = currentScreenId;
    currentScreenId = path;
  },

  /** What lay under a modal or a banner is current again. Other screens are followed by an appearance. */
  screenDisappear(name: string): void {
    if (!contains(name, ["modal", "banner"])) return;
    currentScreenId = previousScreenId;
    previousScreenId = name;
  },

  getCurrentScreenId: (): string => currentScreenId,
  getPreviousScreenId: (): string => previousScreenId,

  getCurrentScreenIdWithoutOverlay: (): string =>
    contains(currentScreenId, ["modal", "banner", "webview"]) ? previousScreenId : currentScreenId,
};

/** For tests: as at the start of the process. */
export function forgetScreenIds(): void {
  currentScreenId = "";
  previousScreenId = "";
}
