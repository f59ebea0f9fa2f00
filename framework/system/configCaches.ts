// Copies of the last configurations on the device, for a start without the server. They are readable to whoever
// opens the device, so the customer's record never goes in.
import * as plainStore from "@/platform/storage/plainStore";
import type { PreLoginConfig, SystemStatusReply, UserConfig } from "./types";

function cache<Value extends object>(key: string) {
  return {
    /** A lost write shows up later as a missing cache. */
    write: (value: Value): Promise<void> => plainStore.set(key, JSON.stringify(value)).catch(() => undefined),

    /** Null for everything that can't be read. */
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
