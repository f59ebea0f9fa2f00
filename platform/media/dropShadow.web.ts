import type { ViewStyle } from "react-native";
import type { DropShadow } from "./dropShadow";

export const dropShadow = ({ x, y, radius, opacity }: DropShadow): ViewStyle => ({
  filter: `drop-shadow(${x}px ${y}px ${radius}px rgba(0, 0, 0, ${opacity}))`,
});
