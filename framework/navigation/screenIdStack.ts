// Stores the paths of the visible screen or web page and of the one before it, for code without access to the store.

interface View {
  path: string;
  /** The id with which an overlay is registered. */
  overlay?: string;
}

/** The screen or web page, and the open overlays in the order of opening. The last entry is the current one. */
let views: readonly View[] = [];
let previousScreenId = "";

const current = (): string => views.at(-1)?.path ?? "";

const contains = (path: string, parts: readonly string[]) => parts.some((part) => path.includes(part));

export const ScreenIdStack = {
  /** `overlay` is the id of an overlay. The screen below an overlay stays in the list. */
  screenAppear(path: string, overlay?: string): void {
    previousScreenId = current();
    const others = views.filter((view) => view.overlay !== overlay);
    views = [...others, { path, overlay }];
  },

  /** Only removes overlays. After a screen or page disappears, another one always appears and replaces it. */
  screenDisappear(name: string): void {
    const wasCurrent = views.at(-1)?.overlay === name;
    views = views.filter(({ overlay }) => overlay !== name);
    if (wasCurrent) previousScreenId = name;
  },

  getCurrentScreenId: current,
  getPreviousScreenId: (): string => previousScreenId,

  getCurrentScreenIdWithoutOverlay: (): string =>
    contains(current(), ["modal", "banner", "webview"]) ? previousScreenId : current(),
};

/** For tests: resets the state as in a new process. */
export function forgetScreenIds(): void {
  views = [];
  previousScreenId = "";
}
