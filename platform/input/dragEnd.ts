// Reports the end of a drag.
import type { RefObject } from "react";
import type { ScrollViewProps, View } from "react-native";
import type { Grip } from "./mouseDrag";

/** For views that follow the finger. In browsers, a mouse drags them, too, even if it's faster than the view. */
export const onMouseDrag =
  (_view: RefObject<View | null>, _grip: Grip): (() => void) =>
  () =>
    undefined;

/** Call this at the end of a drag with a `PanResponder`. In browsers, the drag would also count as a click. */
export const swallowClick = (): void => undefined;

/** Props for a list. They report its offset when the finger lets go. */
export const onDragEnd = (report: (offset: number) => void): ScrollViewProps => ({
  onScrollEndDrag: ({ nativeEvent }) => report(nativeEvent.contentOffset.y),
});
