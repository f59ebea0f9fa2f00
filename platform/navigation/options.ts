// Options for screens, overlays and tabs. The host accepts unknown options, and ignores them.

export interface Options {
  /** `style` is the colour of the bar's text. */
  statusBar?: { visible?: boolean; style?: "light" | "dark" } & Ignored;
  layout?: { orientation?: "portrait" | "landscape"; componentBackgroundColor?: string } & Ignored;
  overlay?: {
    /** Blocks touches on everything behind the overlay. */
    interceptTouchOutside?: boolean;
  };
  bottomTabs?: { currentTabIndex?: number } & Ignored;
  animations?: { push?: { enabled?: boolean } };
  /** More props for the component. */
  passProps?: object;
}

type Ignored = { [option: string]: unknown };

type PlainRecord = Record<string, unknown>;

/** Returns false for components and React elements. They are objects, too, but mustn't be merged. */
const isRecord = (value: unknown): value is PlainRecord =>
  typeof value === "object" &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  !("$$typeof" in value);

/**
 * Merges objects field by field. Other values replace the old ones, and undefined changes nothing. Returns the same
 * object if nothing has changed.
 */
export function mergeRecords<T extends object>(base: T, patch: object): T {
  const old = base as PlainRecord;
  const changed: PlainRecord = {};
  for (const [key, value] of Object.entries(patch)) {
    const before = old[key];
    const after = isRecord(before) && isRecord(value) ? mergeRecords(before, value) : value;
    if (after !== before && after !== undefined) changed[key] = after;
  }
  return Object.keys(changed).length > 0 ? { ...base, ...changed } : base;
}
