import { uuid } from "../crypto/uuid";
import { onReset } from "../simulator";
import * as plainStore from "../storage/plainStore";

const known = new Map<string, Promise<string>>();
onReset(() => known.clear());

async function readOrCreate(key: string): Promise<string> {
  const kept = await plainStore.get(key);
  if (kept) return kept;
  const id = uuid();
  await plainStore.set(key, id);
  return id;
}

/** Resolves with a random id that stays the same until the app is deleted. Each `name` has its own. */
export function installationId(name: string): Promise<string> {
  const id = known.get(name) ?? readOrCreate(`phone/${name}`);
  known.set(name, id);
  // After a failure, the next call tries again.
  id.catch(() => known.delete(name));
  return id;
}
