// The tracker's sign-in beyond the feature's own life: it's restored at the app's start, and ends with the customer's
// session. By then the feature may not be loaded.
import { withTimeout } from "es-toolkit/promise/withTimeout";
import { whenFirstScreenShown } from "@/framework/navigation/whenFirstScreenShown";
import { store } from "@/framework/store/storeIndex";
import { buildSetting } from "@/platform/device/buildSettings";
import { os } from "@/platform/device/os";
import * as secureStore from "@/platform/storage/secureStore";
// By name: so the tracker is evaluated when there is a login, and not at the start.
import { authenticateUser, getUserAuthInfo, initialize, invalidateUser } from "@/platform/vendors/tracker";
import { getOwnAccount } from "@/src/shared/tracker/selectors";
import type { AktivoCredentials } from "@/src/shared/tracker/types";
import { aktivoInvalidateUserComplete } from "./actions/aktivoActions";
import { logger } from "./logger";

/** iOS keeps the credentials here from one start to the next. */
const ITEM = "aktivoData";
const MAX_CLEAN_UP_MS = 2000;

export const startTracker = (): Promise<void> =>
  initialize(buildSetting("APP_VERSION_ENV") === "PROD" ? "aktivoProduction" : "aktivoDebug");

const write = ({ aktivoUserId, accessToken, refreshToken }: AktivoCredentials): Promise<void> =>
  secureStore.set(ITEM, [aktivoUserId, accessToken, refreshToken].join(","));

/** Incomplete ones can't sign anybody in. Without any the next start waits for the next setup. */
export async function keepCredentials(credentials: AktivoCredentials): Promise<void> {
  const { aktivoUserId, accessToken, refreshToken } = credentials;
  if (os() !== "ios" || !aktivoUserId || !accessToken || !refreshToken) return;
  await write(credentials).catch((error) => logger.error(`The credentials weren't kept: ${error}`));
}

/** Signs the tracker in as before. It fails without a word: the next setup signs in anyway. */
export async function restoreAktivoSession(): Promise<void> {
  try {
    const stored = await secureStore.get(ITEM);
    const [aktivoUserId = "", accessToken = "", refreshToken = "", ...rest] = stored?.split(",") ?? [];
    if (!refreshToken || rest.length > 0) return;
    await startTracker();
    await authenticateUser(aktivoUserId, accessToken, refreshToken);
    const { userId, ...tokens } = await getUserAuthInfo();
    // The customer may have signed out meanwhile, and another one signed in.
    if ((await secureStore.get(ITEM)) === stored) await write({ aktivoUserId: userId, ...tokens });
  } catch {
    // See above.
  }
}

/** Nobody waits for it: the tracker's service may not answer. */
export async function restoreTracker(): Promise<void> {
  if (os() !== "ios") return;
  await whenFirstScreenShown();
  await restoreAktivoSession();
}

async function signOutOfTracker(): Promise<void> {
  const userId = getOwnAccount(store.getState());
  logger.info(`Sign out of the tracker, user id: ${userId}`);
  if (os() === "ios") await secureStore.remove(ITEM).catch(() => undefined);
  // It may well be running, and then still holds the login.
  await withTimeout(startTracker, MAX_CLEAN_UP_MS).catch((error) => logger.error(`Init Aktivo error: ${error}`));
  if (userId) await withTimeout(() => invalidateUser(userId), MAX_CLEAN_UP_MS);
}

/** The customer's steps stay on the phone from now on. */
export async function cleanUpTracker(): Promise<void> {
  try {
    await signOutOfTracker();
  } catch (error) {
    logger.error(`Signing out of the tracker failed: ${error}`);
  }
  store.dispatch(aktivoInvalidateUserComplete());
}
