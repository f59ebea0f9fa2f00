// Phones don't report which view their screen reader is on. So this file stores the last view that was pressed, or that
// the app has focused.
import { AccessibilityInfo, type HostInstance } from "react-native";

let place: HostInstance | null = null;

export const getScreenReaderFocus = (): HostInstance | null => place;

export function recordScreenReaderFocus(view: HostInstance): void {
  place = view;
}

/** Doesn't focus a view that is no longer on the screen, because React Native would throw. */
export function moveScreenReaderFocus(view: HostInstance | null): void {
  place = view;
  if (view && view.isConnected !== false) AccessibilityInfo.sendAccessibilityEvent(view, "focus");
}
