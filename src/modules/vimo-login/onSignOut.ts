import { cleanCachePostLogin } from "@/framework/system/configCaches";
import { clearCache } from "@/platform/vendors/content";
import { UserSession } from "@/src/shared/customer/UserSession";

/** Deletes the customer's record and configuration, and all cached content, since some of it was selected for them. */
export async function cleanUpLogin(): Promise<void> {
  UserSession.setUserSession({ consumerLogin: undefined });
  await Promise.all([cleanCachePostLogin(), clearCache()]);
}
