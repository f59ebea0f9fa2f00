// Phones don't tell where their screen readers are: at what was pressed last, or where the app has led them.
import { AccessibilityInfo, type HostInstance } from "react-native";

let place: HostInstance | null = null;

export const getScreenReaderFocus = (): HostInstance | null => place;

export function recordScreenReaderFocus(view: HostInstance): void {
  place = view;
}

/** What has gone can't be read, and React Native fails over it. */
export function moveScreenReaderFocus(view: HostInstance | null): void {
  place = view;
  if (view && view.isConnected !== false) AccessibilityInfo.sendAccessibilityEvent(view, "focus");
}
