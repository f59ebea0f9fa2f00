// Stores the last configurations on the device, for a start without the server. They aren't encrypted, so never add the
// customer's record.
import * as plainStore from "@/platform/storage/plainStore";
import type { PreLoginConfig, SystemStatusReply, UserConfig } from "./types";

function cache<Value extends object>(key: string) {
  return {
    /** A failed write only means that the cache is missing later. */
    write: (value: Value): Promise<void> => plainStore.set(key, JSON.stringify(value)).catch(() => undefined),

    /** Resolves with null if the cache is missing or unreadable. */
    async read(): Promise<Value | null> {
      try {
        return JSON.parse((await plainStore.get(key)) ?? "null");
      } catch {
        return null;
      }
    },

    clean: (): Promise<void> => plainStore.set(key, ""),
  };
}

export const {
  write: cachePreLogin,
  read: getCachedPreLogin,
  clean: cleanCachePreLogin,
} = cache<PreLoginConfig>("pre-login");

export const {
  write: cachePostLogin,
  read: getCachedPostLogin,
  clean: cleanCachePostLogin,
} = cache<UserConfig>("post-login");

export const {
  write: cacheSystemStatus,
  read: getCachedSystemStatus,
  clean: cleanCacheSystemStatus,
} = cache<SystemStatusReply>("system-status");
