import { type RefObject, useEffect, useRef } from "react";
import type { View } from "react-native";

/** The newest is on top, and has the focus. Two that both kept it would take it from each other for ever. */
let open: readonly HTMLElement[] = [];

/** The keyboard's focus starts at the dialog, can't leave it, and returns to where it was. */
export function useFocusInside(isOnTop = true, _start?: RefObject<View | null>): RefObject<View | null> {
  const ref = useRef<View>(null);
  useEffect(() => {
    // In the browser a view is an element of the page.
    const dialog = ref.current as unknown as HTMLElement | null;
    if (!dialog || !isOnTop) return;
    const before = document.activeElement;
    const focusDialog = () => dialog.focus({ preventScroll: true });
    const keepInside = ({ target }: FocusEvent) => {
      if (open.at(-1) === dialog && target instanceof Node && !dialog.contains(target)) focusDialog();
    };
    open = [...open, dialog];
    dialog.tabIndex = -1;
    dialog.style.outline = "none";
    focusDialog();
    document.addEventListener("focusin", keepInside);
    return () => {
      open = open.filter((other) => other !== dialog);
      document.removeEventListener("focusin", keepInside);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [isOnTop]);
  return ref;
}
