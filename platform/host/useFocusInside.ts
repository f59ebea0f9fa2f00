import { type RefObject, useEffect, useRef } from "react";
import type { View } from "react-native";
import { getReaderFocus, moveReaderFocus } from "../readerFocus";

/** Leads screen readers into a dialog, and back to where they were. Without `isDialog` it does nothing. */
export function useFocusInside(isDialog = true): RefObject<View | null> {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (!isDialog) return;
    const before = getReaderFocus();
    moveReaderFocus(ref.current);
    return () => moveReaderFocus(before);
  }, [isDialog]);
  return ref;
}
