// The sign-in page fills in the name of whoever signed in last, if he wishes. The page stores the wish and reads the
// name, as pages keep other values.
import * as plainStore from "@/platform/storage/plainStore";

const WISH = "REMEMBER_ME_IS_CHECKED";
const NAME = "REMEMBER_ME_PERSIST_LOGIN_ID";

/** Both outlive the sign-out. */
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
