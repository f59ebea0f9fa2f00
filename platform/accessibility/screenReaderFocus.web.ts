// Screen readers follow the keyboard focus in browsers.
import type { HostInstance } from "react-native";

/** Does nothing: browsers know the focus. */
export function recordScreenReaderFocus(_view: unknown): void {}

/** Keeps the focus if the customer has moved it to another part of the page. */
export function moveScreenReaderFocus(view: HostInstance | null): void {
  const element = view as unknown as HTMLElement | null;
  if (!element || !document.activeElement?.contains(element)) return;
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = "none";
  }
  element.focus({ preventScroll: true });
}
