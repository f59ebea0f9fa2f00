// Reports to analytics how far the customer scrolls.
import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { trackScrollDepth } from "@/src/shared/analytics/actions/analyticsEvents";
import { measureScrollViewHeightPosition, measureScrollViewWidthPosition } from "@/src/utils/measureScroll";
import type { DetailsPage } from "./page";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const STEPS = [25, 50, 75, 100];

/** Reports each of `STEPS` when it's reached, but not twice in a row. Fast vertical scrolling can skip some. */
function useDepth(page: DetailsPage, direction: "vertical" | "horizontal", measure: (event: ScrollEvent) => number) {
  const last = useRef(0);
  return (event: ScrollEvent) => {
    const depth = measure(event);
    if (!STEPS.includes(depth) || depth === last.current) return;
    last.current = depth;
    page.report("trackScrollDepth", "scroll tracking", `${direction} - ${depth}%`);
    trackScrollDepth(direction, depth, page.path);
  };
}

export const useVerticalScrollReport = (page: DetailsPage) =>
  useDepth(page, "vertical", measureScrollViewHeightPosition);

/** Returns the last of `STEPS` that the row has passed. Rows scroll in large jumps, and rarely stop at a step. */
const bucketOf = (event: ScrollEvent): number => {
  const position = measureScrollViewWidthPosition(event);
  return position > 100 ? 0 : (STEPS.findLast((step) => position >= step) ?? 0);
};

export const useHorizontalScrollReport = (page: DetailsPage) => useDepth(page, "horizontal", bucketOf);
