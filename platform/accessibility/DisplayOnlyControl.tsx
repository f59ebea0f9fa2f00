import type { ReactNode } from "react";
import { View } from "react-native";

/**
 * Shows a control's state without being a control itself. Touches, keyboard focus and screen readers go to the
 * surrounding view.
 */
export const DisplayOnlyControl = ({ children }: { children: ReactNode }) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" pointerEvents="none">
    {children}
  </View>
);
