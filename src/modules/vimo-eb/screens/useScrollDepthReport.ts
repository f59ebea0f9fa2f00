/*
 * Returns a scroll handler that reports a page's scroll depth to two places: a dispatched
 * analytics action and `trackScrollDepth`. A ref keeps the last reported depth across renders
 * without causing one.
 */
import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useDispatch } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { trackScrollDepth } from "@/src/shared/analytics/actions/analyticsEvents";
import { measureScrollViewHeightPosition } from "@/src/utils/measureScroll";

const THRESHOLDS = [25, 50, 75, 100];

/** Reports to analytics when the customer reaches a quarter of the page. Fast scrolling can skip some. */
export function useScrollDepthReport(screenPath: string) {
  const dispatch = useDispatch();
  const last = useRef(0);
  return (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const depth = measureScrollViewHeightPosition(event);
    // The depth must equal a threshold, so 49 followed by 51 reports nothing. Only the last report
    // is remembered: 25, 50, 50, 25 gives three reports.
    if (depth === last.current || !THRESHOLDS.includes(depth)) return;
    last.current = depth;
    const payload = {
      event: "trackScrollDepth",
      eventCategory: "scroll tracking",
      eventAction: `vertical - ${depth}%`,
      eventLabel: screenPath,
    };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
    trackScrollDepth("vertical", depth, screenPath);
  };
}
