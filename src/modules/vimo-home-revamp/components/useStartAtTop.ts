import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";

/** Scrolls a view back to its beginning each time when `isAtStart` becomes true. */
export function useStartAtTop(isAtStart: boolean) {
  const view = useRef<ScrollView>(null);
  const start = () => {
    if (isAtStart) view.current?.scrollTo({ y: 0, animated: false });
  };
  useEffect(start, [isAtStart]);
  // A browser scrolls nothing that's out of view. What comes back into view is laid out again.
  return { ref: view, onLayout: start };
}
