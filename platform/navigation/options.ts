// What callers may ask of a screen, an overlay or the tabs. What the host has no use for is accepted and ignored.

export interface Options {
  statusBar?: { visible?: boolean /** The colour of its text. */; style?: "light" | "dark" } & Ignored;
  layout?: { orientation?: "portrait" | "landscape"; componentBackgroundColor?: string } & Ignored;
  overlay?: {
    /** Touches beside the overlay's content don't reach what lies below. */ interceptTouchOutside?: boolean;
  };
  bottomTabs?: { currentTabIndex?: number } & Ignored;
  animations?: { push?: { enabled?: boolean } };
  /** Further properties for the component. */
  passProps?: object;
}

type Ignored = { [option: string]: unknown };

type PlainRecord = Record<string, unknown>;

/** Components and elements are records too, but nothing to merge. */
const isRecord = (value: unknown): value is PlainRecord =>
  typeof value === "object" &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  !("$$typeof" in value);

/**
 * Records merge field by field, everything else replaces, and what is undefined counts as not given. The same
 * object comes back when nothing changed.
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
