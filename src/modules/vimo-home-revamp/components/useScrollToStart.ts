import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";

/** Scrolls a view to its beginning whenever `isAtStart` becomes true. */
export function useScrollToStart(isAtStart: boolean) {
  const view = useRef<ScrollView>(null);
  const start = () => {
    if (isAtStart) view.current?.scrollTo({ y: 0, animated: false });
  };
  useEffect(start, [isAtStart]);
  // Browsers can't scroll hidden views. `onLayout` is called when they show again.
  return { ref: view, onLayout: start };
}
