// Android: restores TalkBack's focus when the customer comes back to a screen. VoiceOver does that by itself.
import { type ReactNode, useEffect, useRef } from "react";
import { type HostInstance, Platform } from "react-native";
import { getScreenReaderFocus, moveScreenReaderFocus } from "../accessibility/screenReaderFocus";
import { Listeners } from "../listeners";
import { useIsInFront, useIsReadable } from "./screenId";

const screenAppeared = new Listeners<void>();

/** Called when a screen has finished sliding in. TalkBack's focus can't move to it before that. */
export const notifyScreenAppeared = (): void => screenAppeared.call();

function FocusRestorer() {
  const isInFront = useIsInFront();
  const isReadable = useRef(false);
  isReadable.current = useIsReadable();
  const savedFocus = useRef<HostInstance | null>(null);
  useEffect(() => {
    if (Platform.OS !== "android" || !isInFront) return;
    const { current: previousFocus } = savedFocus;
    const stopWaiting = screenAppeared.add(() => {
      stopWaiting();
      if (previousFocus && isReadable.current) moveScreenReaderFocus(previousFocus);
    });
    return () => {
      stopWaiting();
      savedFocus.current = getScreenReaderFocus();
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
