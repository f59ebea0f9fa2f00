// The sign-in page can fill in the login name of the last customer, if they chose that. It stores the choice and reads
// the name in the same way as other values that pages store.
import * as plainStore from "@/platform/storage/plainStore";

const IS_WANTED_KEY = "REMEMBER_ME_IS_CHECKED";
const NAME_KEY = "REMEMBER_ME_PERSIST_LOGIN_ID";

/** Returns true for the two keys that a sign-out doesn't delete. */
export const isLoginNameKey = (key: string): boolean => key === IS_WANTED_KEY || key === NAME_KEY;

export async function rememberLoginName(name: string): Promise<void> {
  const isWanted = (await plainStore.get(IS_WANTED_KEY)) === "y";
  if (isWanted) await plainStore.set(NAME_KEY, name);
  else await plainStore.remove(NAME_KEY);
}

export async function forgetLoginName(): Promise<void> {
  await plainStore.remove(NAME_KEY);
  await plainStore.remove(IS_WANTED_KEY);
}
