import { type RefObject, useEffect } from "react";
import type { ScrollView } from "react-native";
import { dragList } from "./mouseDrag";

export function useMouseDrag(list: RefObject<ScrollView | null>): void {
  useEffect(() => {
    const element = list.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element) return;
    return dragList(element, {
      axis: "x",
      onRelease: (left) => element.scrollTo({ left, behavior: "smooth" }),
    });
  }, [list]);
}
