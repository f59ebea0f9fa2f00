import { useEffect } from "react";
import { announce } from "@/platform/accessibility/announce";
import { useIsReadable } from "@/platform/navigation/screenId";

const MOMENT_MS = 1000;

/** What the customer already knows: a screen may have several busy signs. */
const said = new Set<string>();

/** Says what the customer waits for, once that takes longer than a moment. */
export function useLoadingAnnouncement(name: string): void {
  const isReadable = useIsReadable();
  useEffect(() => {
    if (!isReadable) return;
    let isMine = false;
    const timer = setTimeout(() => {
      if (said.has(name)) return;
      isMine = true;
      said.add(name);
      announce(name);
    }, MOMENT_MS);
    return () => {
      clearTimeout(timer);
      if (isMine) said.delete(name);
    };
  }, [name, isReadable]);
}
