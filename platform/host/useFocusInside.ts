import { type RefObject, useEffect, useRef } from "react";
import { Keyboard, type View } from "react-native";
import { getScreenReaderFocus, moveScreenReaderFocus } from "../accessibility/screenReaderFocus";

/** Moves the screen reader into a dialog while the dialog `isOnTop`, and back afterwards. */
export function useFocusInside(isOnTop = true, start?: RefObject<View | null>): RefObject<View | null> {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (!isOnTop) return;
    // The keyboard would cover the dialog, and number pads have no key that closes them.
    Keyboard.dismiss();
    const before = getScreenReaderFocus();
    moveScreenReaderFocus(start?.current ?? ref.current);
    return () => moveScreenReaderFocus(before);
  }, [isOnTop, start]);
  return ref;
}
