import type { DimensionValue } from "react-native";
import { LoadingSkeleton } from "../LoadingSkeleton";

interface BarProps {
  width?: DimensionValue;
  height?: number;
}

/** A grey bar for cards that are still loading, never wider than its column. */
export const Bar = ({ width = "100%", height = 14 }: BarProps) => (
  <LoadingSkeleton greyNumber="140" width={width} height={height} style={{ maxWidth: "100%" }} />
);
