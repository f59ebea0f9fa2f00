// Android: restores TalkBack's focus when the customer comes back to a screen. VoiceOver does that by itself.
import { type ReactNode, useEffect, useRef } from "react";
import { type HostInstance, Platform } from "react-native";
import { getScreenReaderFocus, moveScreenReaderFocus } from "../accessibility/screenReaderFocus";
import { Listeners } from "../listeners";
import { useIsInFront, useIsReadable } from "./screenId";

const screenAppeared = new Listeners<void>();

/** Called when a screen has moved into its place. The focus doesn't move to it before that. */
export const notifyScreenAppeared = (): void => screenAppeared.call();

function FocusRestorer() {
  const isInFront = useIsInFront();
  const isReadable = useRef(false);
  isReadable.current = useIsReadable();
  const place = useRef<HostInstance | null>(null);
  useEffect(() => {
    if (Platform.OS !== "android" || !isInFront) return;
    const { current: left } = place;
    const stopWaiting = screenAppeared.add(() => {
      stopWaiting();
      if (left && isReadable.current) moveScreenReaderFocus(left);
    });
    return () => {
      stopWaiting();
      place.current = getScreenReaderFocus();
    };
  }, [isInFront]);
  return null;
}

export const withFocusRestorer = (screen: ReactNode): ReactNode => (
  <>
    <FocusRestorer />
    {screen}
  </>
);
