import { useEffect } from "react";
import { announce } from "@/platform/accessibility/announce";
import { useIsReadable } from "@/platform/navigation/screenId";

const DELAY_MS = 1000;

/** The names that were announced. A screen may have several spinners, but the customer should hear each name once. */
const announcedNames = new Set<string>();

/** Announces what is loading, if it takes longer than a second. */
export function useLoadingAnnouncement(name: string): void {
  const isReadable = useIsReadable();
  useEffect(() => {
    if (!isReadable) return;
    let isMine = false;
    const timer = setTimeout(() => {
      if (announcedNames.has(name)) return;
      isMine = true;
      announcedNames.add(name);
      announce(name);
    }, DELAY_MS);
    return () => {
      clearTimeout(timer);
      if (isMine) announcedNames.delete(name);
    };
  }, [name, isReadable]);
}
