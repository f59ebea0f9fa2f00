// Browser: uses plain views. Those of `react-native-screens` would load all of React Native's animation code at the
// start.
import { View, type ViewProps, type ViewStyle } from "react-native";
import type { ScreenProps } from "react-native-screens";

export const ScreenContainer = View;
export const ScreenStack = View;

/**
 * With "hidden", browsers would scroll covered parts into view when the focus moves there by keyboard, and move the
 * bars away.
 */
export const clippedStyle = { overflow: "clip" } as unknown as ViewStyle;

/** Covered screens stay mounted, but hidden. */
export function Screen({ activityState, style, children }: ScreenProps) {
  return <View style={[style as ViewProps["style"], activityState === 0 && { display: "none" }]}>{children}</View>;
}
