// The path of the screen or web page in view and of the one before it, for those who ask outside the store.

interface View {
  path: string;
  /** The name under which an overlay is registered. */
  overlay?: string;
}

/** One screen or page, and the open overlays, as they came. The last one is current. */
let views: readonly View[] = [];
let previousScreenId = "";

const current = (): string => views.at(-1)?.path ?? "";

const contains = (path: string, parts: readonly string[]) => parts.some((part) => path.includes(part));

export const ScreenIdStack = {
  /** An overlay comes with the name under which it's registered. What it covers stays in view. */
  screenAppear(path: string, overlay?: string): void {
    previousScreenId = current();
    const others = views.filter((view) => view.overlay !== overlay);
    views = [...others, { path, overlay }];
  },

  /** Screens and pages are followed by an appearance, overlays aren't. */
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

/** For tests: as at the start of the process. */
export function forgetScreenIds(): void {
  views = [];
  previousScreenId = "";
}
