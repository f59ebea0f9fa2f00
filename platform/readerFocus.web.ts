import type { HostInstance } from "react-native";

/** In a browser a screen reader follows the keyboard's focus. */
export function moveReaderFocus(view: HostInstance | null): void {
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true });
}
