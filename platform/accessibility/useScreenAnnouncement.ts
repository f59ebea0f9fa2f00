import { useEffect, useRef } from "react";
import { Platform } from "react-native";
import { useIsInFront, useIsReadable } from "../navigation/screenId";
import { announce } from "./announce";

/** Android: a new screen is announced after this time. Some are covered at once by another screen or a dialog. */
const SETTLED_MS = 300;

/**
 * Announces the screen's name when it changes. Android: also when the screen comes to the front. VoiceOver reads new
 * screens by itself. TalkBack doesn't, because all screens are views in one window.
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
