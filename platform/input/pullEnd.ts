// Where a finger lets go after a pull.
import type { RefObject } from "react";
import type { ScrollViewProps, View } from "react-native";
import type { Grip } from "./hand";

/** For a view that follows the finger. In the browser a mouse pulls it, too, also when it's faster than the view. */
export const onMousePull =
  (_view: RefObject<View | null>, _grip: Grip): (() => void) =>
  () =>
    undefined;

/** Ends a pull that a `PanResponder` has followed. In the browser it would count as a press, too. */
export const swallowClick = (): void => undefined;

/** For a list: tells its offset when the finger lets go. */
export const onPullEnd = (tell: (offset: number) => void): ScrollViewProps => ({
  onScrollEndDrag: ({ nativeEvent }) => tell(nativeEvent.contentOffset.y),
});
