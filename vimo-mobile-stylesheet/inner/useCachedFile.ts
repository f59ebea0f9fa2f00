import { useEffect, useState } from "react";
import { viewable } from "@/platform/files";
import { getCacheImage } from "./getCacheImage";

/** The address of the phone's copy. A new `url` leaves the old file in place until the new one is there. */
export function useCachedFile(url?: string): string | undefined {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const location = url ? await getCacheImage(url) : null;
      if (url && !location) return;
      const next = location ? await viewable(location) : undefined;
      if (isCurrent) setAddress(next);
    };
    // The system may have emptied the folder just now.
    load().catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [url]);
  return address;
}
