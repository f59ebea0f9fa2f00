// Blocks taps for a moment after something has changed on the screen. People often tap twice, and the second tap would
// hit what has replaced the first button.
import { useEffect, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";

const SEEN_AFTER_MS = 500;

/** The number of changes that the customer hasn't seen yet. */
let unseen = 0;
/** The length of the block in ms. It begins when the view has rendered. */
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

/** Call this when something else appears where the customer may be tapping. */
export const blockTaps = (): void => cover(SEEN_AFTER_MS);

/** Ends the current block `ms` from now. Does nothing if taps aren't blocked. */
export function unblockTapsIn(ms: number): void {
  if (unseen > 0) cover(ms);
}

/** Returns the time of the last touch, measured with `performance.now()`. */
export const lastTouchTime = (): number => touchedAt;

export function recordTouch(): void {
  touchedAt = performance.now();
}

/** Props for the view around the whole app. They record each touch without handling it. */
export const recordTouchesProps = {
  onStartShouldSetResponderCapture() {
    recordTouch();
    return false;
  },
};

/** Props for covered views. On a slow phone, a touch that began before they were covered must not reach them. */
export const ignoreTouchesProps = { onStartShouldSetResponderCapture: () => true };

function attach(draw: () => void): () => void {
  redraw = draw;
  return () => {
    redraw = undefined;
    unseen = 0;
  };
}

/** A transparent view that covers the whole app while taps are blocked. Screen readers ignore it. */
export function TapBlocker() {
  const latest = useSyncExternalStore(attach, () => unseen);
  useEffect(() => {
    if (latest === 0) return;
    const timer = setTimeout(change, stay, 0);
    return () => clearTimeout(timer);
  }, [latest]);
  return latest > 0 && <View aria-hidden collapsable={false} testID="tapBlocker" style={StyleSheet.absoluteFill} />;
}
