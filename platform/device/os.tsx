// Returns the phone's system, locale and window size. Call these functions at each use: their results can change.
import { getLocales } from "expo-localization";
import { createContext, useContext } from "react";
import { Dimensions, PixelRatio, Platform, useWindowDimensions } from "react-native";
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from "react-native-safe-area-context";

export type OperatingSystem = "ios" | "android";
export interface Size {
  width: number;
  height: number;
}
export interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export const os = (): OperatingSystem => (Platform.OS === "android" ? "android" : "ios");

/** Returns 0 on iOS. */
export const androidApiLevel = (): number => (Platform.OS === "android" ? Number(Platform.Version) : 0);

/** Returns the device's locale, such as "zh-Hant-HK". */
export const locale = (): string => getLocales()[0]?.languageTag ?? "";

/** Returns the decimal separator on the phone's number pad: "." or ",". The pad has no key for the other one. */
export const decimalSign = (): string => getLocales()[0]?.decimalSeparator ?? ".";

export function windowSize(): Size {
  const { width, height } = Dimensions.get("window");
  return { width, height };
}

const isUpright = ({ width, height }: Size): boolean => height >= width;

let insets: Insets = initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 };
let areFinal = initialWindowMetrics !== null && isUpright(initialWindowMetrics.frame);

/** Returns the insets of the safe area. They are available before the first render. */
export const initialInsets = (): Insets => insets;

/**
 * Stores the insets of the upright phone for `initialInsets`. They aren't known at the start if the phone lies on its
 * side, or has no window yet.
 */
function UprightInsets() {
  const frame = useSafeAreaFrame();
  const present = useSafeAreaInsets();
  if (!areFinal && isUpright(frame)) {
    insets = present;
    areFinal = true;
  }
  return null;
}

/** Replaces React Native's `StatusBar.currentHeight`, which never changes on Android after the app was opened. */
export const statusBarHeight = (): number => initialInsets().top;

export const fontScale = (): number => PixelRatio.getFontScale();

const FontScale = createContext<number | undefined>(undefined);

/** Renders the component again when the customer changes the system's font size. */
export const useFontScale = (): number => useContext(FontScale) ?? fontScale();

/** Returns true if animations can run on the native side. */
export const canUseNativeDriver = (): boolean => true;

/** Wraps the whole app. Provides the safe area and the font scale. */
export function WindowProvider({ children }: { children: React.ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <UprightInsets />
      <FontScale value={useWindowDimensions().fontScale}>{children}</FontScale>
    </SafeAreaProvider>
  );
}
