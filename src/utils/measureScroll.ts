// Returns how far a list has been scrolled, in whole percent. For analytics.
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

type ScrollEvent = NativeSyntheticEvent<Pick<NativeScrollEvent, "contentOffset" | "contentSize" | "layoutMeasurement">>;

/** Returns 0 if there is nothing to scroll. */
const percentage = (offset: number, length: number): number => (length > 0 ? Math.round((100 * offset) / length) : 0);

export const measureScrollViewHeightPosition = ({ nativeEvent }: ScrollEvent): number =>
  percentage(nativeEvent.contentOffset.y, nativeEvent.contentSize.height - nativeEvent.layoutMeasurement.height);

export const measureScrollViewWidthPosition = ({ nativeEvent }: ScrollEvent): number =>
  percentage(nativeEvent.contentOffset.x, nativeEvent.contentSize.width - nativeEvent.layoutMeasurement.width);
