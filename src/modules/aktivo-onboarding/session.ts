// iOS: restores the tracker's sign-in when the app starts. On both systems, ends it at the customer's sign-out. The
// feature may not be loaded at these times.
import { withTimeout } from "es-toolkit/promise/withTimeout";
import { whenFirstScreenShown } from "@/framework/navigation/whenFirstScreenShown";
import { store } from "@/framework/store/storeIndex";
import { buildSetting } from "@/platform/device/buildSettings";
import { os } from "@/platform/device/os";
import * as secureStore from "@/platform/storage/secureStore";
// Imported by name, not with `* as`, so that the tracker's code runs only when there is a login, and not at every
// start.
import { authenticateUser, getUserAuthInfo, initialize, invalidateUser } from "@/platform/vendors/tracker";
import { getTrackerAccountId } from "@/src/shared/tracker/selectors";
import type { AktivoCredentials } from "@/src/shared/tracker/types";
import { aktivoInvalidateUserComplete } from "./actions/aktivoActions";
import { logger } from "./logger";

/** iOS: the key of the stored credentials. */
const ITEM = "aktivoData";
const MAX_CLEAN_UP_MS = 2000;

export const startTracker = (): Promise<void> =>
  initialize(buildSetting("APP_VERSION_ENV") === "PROD" ? "aktivoProduction" : "aktivoDebug");

const write = ({ aktivoUserId, accessToken, refreshToken }: AktivoCredentials): Promise<void> =>
  secureStore.set(ITEM, [aktivoUserId, accessToken, refreshToken].join(","));

/**
 * iOS: stores the credentials for the next start. Ignores incomplete ones, which couldn't sign in. Without stored
 * credentials, the tracker signs in at its next setup.
 */
export async function storeCredentials(credentials: AktivoCredentials): Promise<void> {
  const { aktivoUserId, accessToken, refreshToken } = credentials;
  if (os() !== "ios" || !aktivoUserId || !accessToken || !refreshToken) return;
  await write(credentials).catch((error) => logger.error(`Storing the credentials failed: ${error}`));
}

/** Signs the tracker in with the stored credentials. Ignores failures, since the next setup signs in anyway. */
export async function restoreAktivoSession(): Promise<void> {
  try {
    const stored = await secureStore.get(ITEM);
    const [aktivoUserId = "", accessToken = "", refreshToken = "", ...rest] = stored?.split(",") ?? [];
    if (!refreshToken || rest.length > 0) return;
    await startTracker();
    await authenticateUser(aktivoUserId, accessToken, refreshToken);
    const { userId, ...tokens } = await getUserAuthInfo();
    // Another customer may have signed in meanwhile. Don't replace their stored credentials.
    if ((await secureStore.get(ITEM)) === stored) await write({ aktivoUserId: userId, ...tokens });
  } catch {
    // Ignored: the next setup signs in.
  }
}

/**
 * iOS: restores the sign-in after the first screen has been shown. Don't wait for it: the tracker's service may not
 * respond.
 */
export async function restoreTracker(): Promise<void> {
  if (os() !== "ios") return;
  await whenFirstScreenShown();
  await restoreAktivoSession();
}

async function signOutOfTracker(): Promise<void> {
  const userId = getTrackerAccountId(store.getState());
  logger.info(`Sign out of the tracker, user id: ${userId}`);
  if (os() === "ios") await secureStore.remove(ITEM).catch(() => undefined);
  // Continues after a failure: the tracker may be running already, and still signed in.
  await withTimeout(startTracker, MAX_CLEAN_UP_MS).catch((error) => logger.error(`Init Aktivo error: ${error}`));
  if (userId) await withTimeout(() => invalidateUser(userId), MAX_CLEAN_UP_MS);
}

/** Signs the tracker out, so that it uploads no more steps. Never rejects. */
export async function cleanUpTracker(): Promise<void> {
  try {
    await signOutOfTracker();
  } catch (error) {
    logger.error(`Signing out of the tracker failed: ${error}`);
  }
  store.dispatch(aktivoInvalidateUserComplete());
}
