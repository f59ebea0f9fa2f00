// Red dots and "NEW" mark what is new to the customer: until it was seen often enough, or tapped once.
import { store } from "@/framework/store/storeIndex";
import { getMyPrivilegesOverlayRedDotMaxCount, getMyPrivilegesRedDotMaxCount } from "@/src/shared/offers/selectors";
import { getDefaultRedDotMaxCount, getReadState } from "./selectors";
import type { ReadStateEntry } from "./types";

const PRIVILEGES = "vimo-my-privileges";
const PRIVILEGES_OVERLAY = "vimo-my-privileges-overlay-revamp";

/** How often these count as new. All else has a number in common. */
const maxCounts = new Map([
  [PRIVILEGES, getMyPrivilegesRedDotMaxCount],
  [PRIVILEGES_OVERLAY, getMyPrivilegesOverlayRedDotMaxCount],
]);

export const idOf = (entry: ReadStateEntry): string => (typeof entry === "string" ? entry : entry.id);

const readState = () => getReadState(store.getState());
const maxCountOf = (id: string): number => (maxCounts.get(id) ?? getDefaultRedDotMaxCount)(store.getState());

/** Until the read state is loaded, everything looks new. */
export function isShowRedDot(id: string): boolean {
  const entries = readState().filter((entry) => idOf(entry) === id);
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
    if (typeof entry === "string") return { id: entry, clickCount: first };
    const { clickCount = 0 } = entry;
    if (entry.id !== id || clickCount >= max) return entry;
    return { ...entry, clickCount: clicked ? max : clickCount + 1 };
  });
  return entries.some((entry) => idOf(entry) === id) ? counted : [...counted, { id, clickCount: first }];
}

/** The read state after something was seen, or tapped. The stored one stays as it is. */
export function getNewReadStateObj(
  id: string | readonly string[],
  clicked = false,
  maxCount?: number,
): readonly ReadStateEntry[] {
  const ids = [id].flat();
  // Who has seen the privileges tab has seen its overlay, too.
  const all = ids.includes(PRIVILEGES) ? [...ids, PRIVILEGES_OVERLAY] : ids;
  return all.reduce((entries, one) => count(entries, one, clicked, maxCount), readState());
}
