// Red dots mark what is new to the customer: until it was seen often enough, or tapped once.
import { actionRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";

/** How often something was seen. Older records are the bare id. */
export type ReadStateEntry = string | { id: string; clickCount?: number };

const PRIVILEGES = "vimo-my-privileges";
const PRIVILEGES_OVERLAY = "vimo-my-privileges-overlay-revamp";

/** Who tells how often a thing counts as new. */
const maxCounts = new Map([
  [PRIVILEGES, "getMyPrivilegesRedDotMaxCount"],
  [PRIVILEGES_OVERLAY, "getMyPrivilegesOverlayRedDotMaxCount"],
] as const);

export const idOf = (entry: ReadStateEntry): string => (typeof entry === "string" ? entry : entry.id);

/** Nothing while the home feature isn't loaded. */
const readState = () => actionRegistry.getActionByName("getReadState")?.(store.getState());

function maxCountOf(id: string): number {
  const operation = maxCounts.get(id as typeof PRIVILEGES) ?? "getDefaultRedDotMaxCount";
  return actionRegistry.getActionByName(operation)?.(store.getState()) ?? 1;
}

export function isShowRedDot(id: string): boolean | undefined {
  const entries = readState()?.filter((entry) => idOf(entry) === id);
  if (!entries) return undefined;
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
): readonly ReadStateEntry[] | undefined {
  const ids = [id].flat();
  // Who has seen the privileges tab has seen its overlay, too.
  const all = ids.includes(PRIVILEGES) ? [...ids, PRIVILEGES_OVERLAY] : ids;
  return all.reduce((entries, one) => entries && count(entries, one, clicked, maxCount), readState());
}
