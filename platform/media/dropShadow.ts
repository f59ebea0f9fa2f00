// Returns the shadow of a vector drawing. It follows the drawing's outline, not its box.
import { Platform, type ViewStyle } from "react-native";

export interface DropShadow {
  x: number;
  y: number;
  radius: number;
  opacity: number;
}

export function dropShadow({ x, y, radius, opacity }: DropShadow): ViewStyle {
  if (Platform.OS === "ios") {
    return { shadowColor: "#000", shadowOffset: { width: x, height: y }, shadowRadius: radius, shadowOpacity: opacity };
  }
  const color = `rgba(0, 0, 0, ${opacity})`;
  return { filter: [{ dropShadow: { offsetX: x, offsetY: y, standardDeviation: radius, color } }] };
}
