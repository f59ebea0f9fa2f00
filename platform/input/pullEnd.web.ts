import type { RefObject } from "react";
import type { ScrollViewProps, View } from "react-native";
import { elementOf, followMouse, type Grip } from "./hand";

export function onMousePull(view: RefObject<View | null>, grip: Grip): () => void {
  const element = elementOf(view);
  return element ? followMouse(element, grip) : () => undefined;
}

export { swallowClick } from "./hand";

/** The toolkit never tells when a list is let go, and wheels have nothing to let go of: here it tells of every move. */
export const onPullEnd = (tell: (offset: number) => void): ScrollViewProps => ({
  scrollEventThrottle: 16,
  onScroll: ({ nativeEvent }) => tell(nativeEvent.contentOffset.y),
});
