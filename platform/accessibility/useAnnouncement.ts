import { useEffect, useRef } from "react";
import { useIsReadable } from "../navigation/screenId";
import { announce } from "./announce";

/** Announces each new text, as soon as screen readers can reach it. */
export function useAnnouncement(text: string): void {
  const isReadable = useIsReadable();
  const said = useRef("");
  useEffect(() => {
    if (!isReadable || text === said.current) return;
    said.current = text;
    announce(text);
  }, [text, isReadable]);
}
