import { useEffect, useRef } from "react";
import { Platform } from "react-native";
import { useIsInFront, useIsReadable } from "../navigation/screenId";
import { announce } from "./announce";

/** Some screens come to the front only on the way to another, or to a dialog over them. */
const SETTLED_MS = 300;

/**
 * Tells who listens on which screen he has arrived, each time it comes to the front, and what it's called from then on.
 * VoiceOver begins to read a new screen by itself. For TalkBack screens are views within one window: it falls silent.
 */
export function useScreenAnnouncement(name: string): void {
  const isInFront = useIsInFront();
  const isReadable = useIsReadable();
  const known = useRef("");
  useEffect(() => {
    if (!isInFront) known.current = "";
    if (!isReadable || name === known.current) return;
    const isNew = known.current === "";
    const tell = () => {
      known.current = name;
      if (!isNew || Platform.OS === "android") announce(name);
    };
    if (!isNew || Platform.OS !== "android") return tell();
    const timer = setTimeout(tell, SETTLED_MS);
    return () => clearTimeout(timer);
  }, [name, isInFront, isReadable]);
}
