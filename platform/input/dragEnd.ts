// Functions for dragging. Two of them are only needed in browsers, where a mouse can drag, too.
import type { RefObject } from "react";
import type { ScrollViewProps, View } from "react-native";
import type { Grip } from "./mouseDrag";

/** Lets a mouse drag a view that follows the finger, even if the mouse leaves the view. Only needed in browsers. */
export const onMouseDrag =
  (_view: RefObject<View | null>, _grip: Grip): (() => void) =>
  () =>
    undefined;

/** Call this at the end of a drag with a `PanResponder`. In browsers, the drag would also count as a click. */
export const swallowClick = (): void => undefined;

/** Props for a list. They report its offset when the finger lets go. */
export const dragEndProps = (report: (offset: number) => void): ScrollViewProps => ({
  onScrollEndDrag: ({ nativeEvent }) => report(nativeEvent.contentOffset.y),
});
