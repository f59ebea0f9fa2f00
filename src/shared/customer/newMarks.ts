// Red dots and "NEW" mark what is new to the customer, until they have tapped it once or seen it often enough.
import { store } from "@/framework/store/storeIndex";
import { getMyPrivilegesOverlayRedDotMaxCount, getMyPrivilegesRedDotMaxCount } from "@/src/shared/offers/selectors";
import { getDefaultRedDotMaxCount, getReadState } from "./selectors";
import type { ReadStateEntry } from "./types";

const PRIVILEGES = "vimo-my-privileges";
const PRIVILEGES_OVERLAY = "vimo-my-privileges-overlay-revamp";

/** These two have limits of their own. Everything else has the default one. */
const maxCounts = new Map([
  [PRIVILEGES, getMyPrivilegesRedDotMaxCount],
  [PRIVILEGES_OVERLAY, getMyPrivilegesOverlayRedDotMaxCount],
]);

export const getEntryId = (entry: ReadStateEntry): string => (typeof entry === "string" ? entry : entry.id);

const readState = () => getReadState(store.getState());
const maxCountOf = (id: string): number => (maxCounts.get(id) ?? getDefaultRedDotMaxCount)(store.getState());

/** Returns true if the thing with this id is new to the customer. Everything is new until the read state has loaded. */
export function isShowRedDot(id: string): boolean {
  const entries = readState().filter((entry) => getEntryId(entry) === id);
  const max = maxCountOf(id);
  return entries.length === 0 || entries.some((entry) => typeof entry === "object" && (entry.clickCount ?? 0) < max);
}

function count(
  entries: readonly ReadStateEntry[],
  id: string,
  clicked: boolean,
  maxCount?: number,
): readonly ReadStateEntry[] {
  const max = maxCount || maxCountOf(id);
  const first = clicked ? max : 1;
  const counted = entries.map((entry) => {
    // Older app versions stored only the ids. Converts all such entries, not only the one with `id`.
    if (typeof entry === "string") return { id: entry, clickCount: first };
    const { clickCount = 0 } = entry;
    if (entry.id !== id || clickCount >= max) return entry;
    return { ...entry, clickCount: clicked ? max : clickCount + 1 };
  });
  return entries.some((entry) => getEntryId(entry) === id) ? counted : [...counted, { id, clickCount: first }];
}

/** Returns the read state with these ids counted as seen once more, or as tapped. Doesn't change the stored one. */
export function getNewReadStateObj(
  id: string | readonly string[],
  clicked = false,
  maxCount?: number,
): readonly ReadStateEntry[] {
  const ids = [id].flat();
  // Customers who have seen the privileges tab needn't see its overlay.
  const all = ids.includes(PRIVILEGES) ? [...ids, PRIVILEGES_OVERLAY] : ids;
  return all.reduce((entries, one) => count(entries, one, clicked, maxCount), readState());
}
