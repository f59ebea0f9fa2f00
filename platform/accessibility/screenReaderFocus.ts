// Phones don't report the position of their screen readers. It's the last pressed view, or the last one that the app
// has focused.
import { AccessibilityInfo, type HostInstance } from "react-native";

let place: HostInstance | null = null;

export const getScreenReaderFocus = (): HostInstance | null => place;

export function recordScreenReaderFocus(view: HostInstance): void {
  place = view;
}

/** React Native throws if the view is no longer on the screen. */
export function moveScreenReaderFocus(view: HostInstance | null): void {
  place = view;
  if (view && view.isConnected !== false) AccessibilityInfo.sendAccessibilityEvent(view, "focus");
}
