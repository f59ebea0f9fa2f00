import type { HostInstance } from "react-native";

/** The browser knows it. */
export function noteReaderFocus(_view: unknown): void {}

/** In a browser a screen reader follows the keyboard's focus. */
export function moveReaderFocus(view: HostInstance | null): void {
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true });
}
