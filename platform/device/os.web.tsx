// Simulates the phone that the page's address names: `?os=android&fontScale=1.2`.
import { useMemo, useSyncExternalStore } from "react";
import { SafeAreaFrameContext, SafeAreaInsetsContext } from "react-native-safe-area-context";
import { getSimulatedAnswers } from "../simulator";
import type { Insets, OperatingSystem, Size } from "./os";

interface DeviceAnswers {
  os: OperatingSystem;
  apiLevel: number;
  locale: string;
  fontScale: number;
  window: Size;
}

declare module "../simulator" {
  interface SimulatedAnswers {
    device: DeviceAnswers;
  }
}

function device(): DeviceAnswers {
  const query = new URLSearchParams(window.location.search);
  return getSimulatedAnswers("device", {
    os: query.get("os") === "android" ? "android" : "ios",
    apiLevel: 34,
    locale: query.get("locale") ?? window.navigator.language,
    fontScale: Number(query.get("fontScale")) || 1,
    // A getter, because reading the size forces a layout.
    get window() {
      return { width: window.innerWidth, height: window.innerHeight };
    },
  });
}

const INSETS: Record<OperatingSystem, Insets> = {
  ios: { top: 44, right: 0, bottom: 34, left: 0 },
  android: { top: 24, right: 0, bottom: 48, left: 0 },
};

export const os = (): OperatingSystem => device().os;
export const androidApiLevel = (): number => (os() === "android" ? device().apiLevel : 0);
export const locale = (): string => device().locale;
export const decimalSign = (): string => (0.5).toLocaleString(locale()).charAt(1);
export const windowSize = (): Size => device().window;
export const initialInsets = (): Insets => INSETS[os()];
export const statusBarHeight = (): number => initialInsets().top;
export const fontScale = (): number => device().fontScale;
export const useFontScale = fontScale;
export const canUseNativeDriver = (): boolean => false;

function onResize(listener: () => void) {
  window.addEventListener("resize", listener);
  return () => window.removeEventListener("resize", listener);
}

/** Fills the contexts of the safe-area library, which measures nothing on a desktop. */
export function WindowProvider({ children }: { children: React.ReactNode }) {
  const size = useSyncExternalStore(onResize, () => `${windowSize().width}×${windowSize().height}`);
  const frame = useMemo(() => {
    const [width = 0, height = 0] = size.split("×").map(Number);
    return { x: 0, y: 0, width, height };
  }, [size]);
  return (
    <SafeAreaFrameContext.Provider value={frame}>
      <SafeAreaInsetsContext.Provider value={initialInsets()}>{children}</SafeAreaInsetsContext.Provider>
    </SafeAreaFrameContext.Provider>
  );
}
