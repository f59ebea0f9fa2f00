import { useEffect, useRef } from "react";
import { useIsReadable } from "../navigation/screenId";
import { announce } from "./announce";

/** Lets a screen reader say each new text of a place, once it can get there. */
export function useAnnouncement(text: string): void {
  const isReadable = useIsReadable();
  const said = useRef("");
  useEffect(() => {
    if (!isReadable || text === said.current) return;
    said.current = text;
    announce(text);
  }, [text, isReadable]);
}
