// Who comes back to a screen goes on where he was. VoiceOver remembers that itself, TalkBack begins anew.
import { type ReactNode, useEffect, useRef } from "react";
import { type HostInstance, Platform } from "react-native";
import { getScreenReaderFocus, moveScreenReaderFocus } from "../accessibility/screenReaderFocus";
import { Listeners } from "../listeners";
import { useIsInFront, useIsReadable } from "./screenId";

const screenAppeared = new Listeners<void>();

/** The phone has a screen in its place. Earlier nobody is led to anything on it. */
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
