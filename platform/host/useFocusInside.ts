import { type RefObject, useEffect, useRef } from "react";
import { Keyboard, type View } from "react-native";
import { getScreenReaderFocus, moveScreenReaderFocus } from "../accessibility/screenReaderFocus";

/** While it `isOnTop`, a dialog has the screen reader. After that this one is led back to where it was. */
export function useFocusInside(isOnTop = true, start?: RefObject<View | null>): RefObject<View | null> {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (!isOnTop) return;
    // It would cover the dialog, and for numbers has no key that closes it.
    Keyboard.dismiss();
    const before = getScreenReaderFocus();
    moveScreenReaderFocus(start?.current ?? ref.current);
    return () => moveScreenReaderFocus(before);
  }, [isOnTop, start]);
  return ref;
}
