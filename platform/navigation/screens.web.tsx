// In the browser plain views do. The package's own would load the whole animation toolkit at start.
import { View, type ViewProps, type ViewStyle } from "react-native";
import type { ScreenProps } from "react-native-screens";

export const ScreenContainer = View;
export const ScreenStack = View;

/** What's merely hidden, browsers scroll into view for whoever moves on by keyboard, and the bars with it. */
export const clipped = { overflow: "clip" } as unknown as ViewStyle;

/** What is covered stays mounted, out of sight. */
export function Screen({ activityState, style, children }: ScreenProps) {
  return <View style={[style as ViewProps["style"], activityState === 0 && { display: "none" }]}>{children}</View>;
}
