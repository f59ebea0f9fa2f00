// The sign-in page can fill in the login name of the last customer, if they chose that. It stores the choice and reads
// the name in the same way as other values that pages store.
import * as plainStore from "@/platform/storage/plainStore";

const WISH = "REMEMBER_ME_IS_CHECKED";
const NAME = "REMEMBER_ME_PERSIST_LOGIN_ID";

/** Returns true for the two keys that a sign-out doesn't delete. */
export const isOfLoginName = (key: string): boolean => key === WISH || key === NAME;

export async function rememberLoginName(name: string): Promise<void> {
  const isWanted = (await plainStore.get(WISH)) === "y";
  if (isWanted) await plainStore.set(NAME, name);
  else await plainStore.remove(NAME);
}

export async function forgetLoginName(): Promise<void> {
  await plainStore.remove(NAME);
  await plainStore.remove(WISH);
}
