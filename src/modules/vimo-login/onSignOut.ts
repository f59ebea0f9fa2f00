import { cleanCachePostLogin } from "@/framework/system/configCaches";
import { clearCache } from "@/platform/vendors/content";
import { UserSession } from "@/src/shared/customer/UserSession";

/** The customer's record and configuration go, and the content that was chosen for him. */
export async function cleanUpLogin(): Promise<void> {
  UserSession.setUserSession({ consumerLogin: undefined });
  await Promise.all([cleanCachePostLogin(), clearCache()]);
}
