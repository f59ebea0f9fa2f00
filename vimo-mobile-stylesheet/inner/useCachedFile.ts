import { useEffect, useEffectEvent, useState } from "react";
import { viewable } from "@/platform/storage/files";
import { getCacheImage } from "./getCacheImage";

/**
 * The address of the phone's copy. A new `url` leaves the old file in place until the new one is there. `onMissing`
 * hears that there is none to be had.
 */
export function useCachedFile(url?: string, onMissing?: () => void): string | undefined {
  const [address, setAddress] = useState<string>();
  const miss = useEffectEvent(() => onMissing?.());
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const location = url ? await getCacheImage(url) : null;
      return location ? await viewable(location) : undefined;
    };
    const show = (next?: string) => {
      if (!isCurrent) return;
      if (next || !url) setAddress(next);
      else miss();
    };
    // The system may have emptied the folder just now.
    load().then(show, () => show());
    return () => {
      isCurrent = false;
    };
  }, [url]);
  return address;
}
