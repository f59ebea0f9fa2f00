import { type RefObject, useEffect, useRef } from "react";
import type { View } from "react-native";

/** The open dialogs. Only the newest one holds the focus: two would take it from each other forever. */
let open: readonly HTMLElement[] = [];

/** Moves the keyboard focus into the dialog, keeps it there, and returns it afterwards. */
export function useFocusInside(isOnTop = true, _start?: RefObject<View | null>): RefObject<View | null> {
  const ref = useRef<View>(null);
  useEffect(() => {
    // In browsers, views are DOM elements.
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
