// People tap twice, and the second tap hits whatever has come into the first one's place. It counts for nothing until
// the customer can have seen what that is.
import { useEffect, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";

const SEEN_AFTER_MS = 500;

/** Counts what the customer hasn't seen yet. */
let unseen = 0;
/** How long the cover stays, from its next drawing on. */
let stay = SEEN_AFTER_MS;
let touchedAt = Number.NEGATIVE_INFINITY;
let redraw: (() => void) | undefined;

function change(next: number): void {
  unseen = next;
  redraw?.();
}

function cover(ms: number): void {
  stay = ms;
  if (redraw) change(unseen + 1);
}

/** For whoever puts something else under the customer's finger. */
export const blockTaps = (): void => cover(SEEN_AFTER_MS);

/** For where a cover, if there is one now, has to go earlier. */
export function unblockTapsIn(ms: number): void {
  if (unseen > 0) cover(ms);
}

/** When the customer has touched anything, by `performance.now()`. */
export const lastTouch = (): number => touchedAt;

export function recordTouch(): void {
  touchedAt = performance.now();
}

/** For the view around the whole app: it hears of each touch, and leaves it to the others. */
export const recordTouchesProps = {
  onStartShouldSetResponderCapture() {
    recordTouch();
    return false;
  },
};

/** For what is covered by now: on a busy phone a touch can have been under way to it, and must not arrive. */
export const ignoreTouchesProps = { onStartShouldSetResponderCapture: () => true };

function attach(draw: () => void): () => void {
  redraw = draw;
  return () => {
    redraw = undefined;
    unseen = 0;
  };
}

/** Stands above the whole app. Clear, and nothing to screen readers. */
export function TapBlocker() {
  const latest = useSyncExternalStore(attach, () => unseen);
  useEffect(() => {
    if (latest === 0) return;
    const timer = setTimeout(change, stay, 0);
    return () => clearTimeout(timer);
  }, [latest]);
  return latest > 0 && <View aria-hidden collapsable={false} testID="tapBlocker" style={StyleSheet.absoluteFill} />;
}
