// The keyboard's focus, which screen readers follow.
import type { HostInstance } from "react-native";

/** The browser knows it. */
export function recordScreenReaderFocus(_view: unknown): void {}

/** Who has gone on meanwhile stays there. */
export function moveScreenReaderFocus(view: HostInstance | null): void {
  const element = view as unknown as HTMLElement | null;
  if (!element || !document.activeElement?.contains(element)) return;
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = "none";
  }
  element.focus({ preventScroll: true });
}
