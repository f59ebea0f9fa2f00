import { useEffect, useRef } from "react";
import { Platform } from "react-native";
import { announce } from "./announce";
import { useIsInFront, useIsReadable } from "./navigation/screenId";

/**
 * Tells who listens on which screen he has arrived, each time it comes to the front, and what it's called from then on.
 * VoiceOver begins to read a new screen by itself. For TalkBack screens are views within one window: it falls silent.
 */
export function useArrival(name: string): void {
  const isInFront = useIsInFront();
  const isReadable = useIsReadable();
  const said = useRef("");
  useEffect(() => {
    if (!isInFront) said.current = "";
    if (!isReadable || name === said.current) return;
    const isNew = said.current === "";
    said.current = name;
    if (!isNew || Platform.OS === "android") announce(name);
  }, [name, isInFront, isReadable]);
}
