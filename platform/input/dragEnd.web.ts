import type { RefObject } from "react";
import type { ScrollViewProps, View } from "react-native";
import { elementOf, followMouse, type Grip } from "./mouseDrag";

export function onMouseDrag(view: RefObject<View | null>, grip: Grip): () => void {
  const element = elementOf(view);
  return element ? followMouse(element, grip) : () => undefined;
}

export { swallowClick } from "./mouseDrag";

/**
 * React Native for the browser doesn't report the end of a drag, and mouse wheels have none. So this reports every
 * movement.
 */
export const dragEndProps = (report: (offset: number) => void): ScrollViewProps => ({
  scrollEventThrottle: 16,
  onScroll: ({ nativeEvent }) => report(nativeEvent.contentOffset.y),
});
