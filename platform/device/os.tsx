// Which phone this is, and the measures of its window. Ask at each use; the answers can change.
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

/** 0 on iOS. */
export const androidApiLevel = (): number => (Platform.OS === "android" ? Number(Platform.Version) : 0);

/** The device's locale, such as "zh-Hant-HK". */
export const locale = (): string => getLocales()[0]?.languageTag ?? "";

/** What the phone's number pad puts before the cents: "." or ",". It has no key for the other one. */
export const decimalSign = (): string => getLocales()[0]?.decimalSeparator ?? ".";

export function windowSize(): Size {
  const { width, height } = Dimensions.get("window");
  return { width, height };
}

const isUpright = ({ width, height }: Size): boolean => height >= width;

let insets: Insets = initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 };
let areFinal = initialWindowMetrics !== null && isUpright(initialWindowMetrics.frame);

/** Known before the first screen is drawn. */
export const initialInsets = (): Insets => insets;

/**
 * The app stands upright, though the phone may lie on its side when it's opened, or have no window yet: then they are
 * known a little later.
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

/** React Native's own one for Android stays what it was when the app was opened, however the phone lay. */
export const statusBarHeight = (): number => initialInsets().top;

export const fontScale = (): number => PixelRatio.getFontScale();

const FontScale = createContext<number | undefined>(undefined);

/** Draws its component anew when the customer changes the system's font size. */
export const useFontScale = (): number => useContext(FontScale) ?? fontScale();

/** Whether animations can run on the native side. */
export const nativeDriver = (): boolean => true;

/** Stands around the whole app and tells every screen the safe area and the font scale. */
export function WindowProvider({ children }: { children: React.ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <UprightInsets />
      <FontScale value={useWindowDimensions().fontScale}>{children}</FontScale>
    </SafeAreaProvider>
  );
}
