import type { ReactNode } from "react";
import { View } from "react-native";

/** A control that only shows a state. Fingers, keyboards and screen readers find what is around it. */
export const ShownControl = ({ children }: { children: ReactNode }) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" pointerEvents="none">
    {children}
  </View>
);
