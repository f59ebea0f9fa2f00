// People tap twice, and the second tap hits whatever has come into the first one's place. It counts for nothing until
// the customer can have seen what that is.
import { useEffect, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";

const SEEN_AFTER_MS = 500;

/** Counts what the customer hasn't seen yet. */
let unseen = 0;
let redraw: (() => void) | undefined;

function change(next: number): void {
  unseen = next;
  redraw?.();
}

/** For whoever puts something else under the customer's finger. */
export function coverTaps(): void {
  if (redraw) change(unseen + 1);
}

/** For what is covered by now: on a busy phone a touch can have been under way to it, and must not arrive. */
export const withoutTouches = { onStartShouldSetResponderCapture: () => true };

function attach(draw: () => void): () => void {
  redraw = draw;
  return () => {
    redraw = undefined;
    unseen = 0;
  };
}

/** Stands above the whole app. Clear, and nothing to screen readers. */
export function TapCover() {
  const latest = useSyncExternalStore(attach, () => unseen);
  useEffect(() => {
    if (latest === 0) return;
    const timer = setTimeout(change, SEEN_AFTER_MS, 0);
    return () => clearTimeout(timer);
  }, [latest]);
  return latest > 0 && <View aria-hidden collapsable={false} testID="tapCover" style={StyleSheet.absoluteFill} />;
}
