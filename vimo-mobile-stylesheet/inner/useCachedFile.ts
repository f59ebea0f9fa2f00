import { useEffect, useEffectEvent, useState } from "react";
import { getViewableAddress } from "@/platform/storage/files";
import { getCacheImage } from "./getCacheImage";

/**
 * Returns the address of the copy on the phone. After a change of `url`, keeps the old address until the new copy is
 * there. Calls `onMissing` if the file can't be loaded.
 */
export function useCachedFile(url?: string, onMissing?: () => void): string | undefined {
  const [address, setAddress] = useState<string>();
  const reportMissing = useEffectEvent(() => onMissing?.());
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const location = url ? await getCacheImage(url) : null;
      return location ? await getViewableAddress(location) : undefined;
    };
    const show = (next?: string) => {
      if (!isCurrent) return;
      if (next || !url) setAddress(next);
      else reportMissing();
    };
    // `load` rejects if the system has just deleted the copy. The file then counts as missing.
    load().then(show, () => show());
    return () => {
      isCurrent = false;
    };
  }, [url]);
  return address;
}
