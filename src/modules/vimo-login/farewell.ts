import { cleanCachePostLogin } from "@/framework/system/configCaches";
import { clearCache } from "@/platform/content";

/** The customer's configuration goes, and the content that was chosen for him. */
export async function leaveLogin(): Promise<void> {
  await Promise.all([cleanCachePostLogin(), clearCache()]);
}
