// The root component. At first it renders only the before-login skeleton. The app loads behind it, and takes over with
// its first screen. Every start waits for this file's imports, so keep them to what the skeleton needs.
import { retry } from "es-toolkit/function/retry";
import { lazy, Suspense, useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { RootState } from "@/framework/state";
import { readSavedState } from "@/framework/store/savedState";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { WindowProvider } from "@/platform/device/os";
import { recordTouchesProps, TapBlocker } from "@/platform/input/TapBlocker";
import { BeforeLoginSkeleton } from "./modules/main/beforeLogin/BeforeLoginSkeleton";

/** Loaded once per process, even if Android opens the app again in a process that is still running. */
const App = lazy(async () => {
  // Browsers load the code over the network, which may fail.
  const { launchApp } = await retry(() => import("./launchApp"), { delay: 1000 });
  return { default: launchApp() };
});

export function AppRoot() {
  const [saved, setSaved] = useState<RootState>();
  const [isPainted, setIsPainted] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    readSavedState().then(setSaved);
  }, []);
  const loadApp = useCallback(() => setIsPainted(true), []);
  return (
    <WindowProvider>
      <View {...recordTouchesProps} style={StyleSheet.absoluteFill}>
        <Suspense>{isPainted && <App onOpen={() => setIsOpen(true)} />}</Suspense>
        {isOpen ? (
          // Not mounted earlier, or it would block the first tap when the first screen appears. That screen looks like
          // the skeleton, so its button must work at once.
          <TapBlocker />
        ) : (
          <View style={StyleSheet.absoluteFill}>
            {saved ? <BeforeLoginSkeleton saved={saved} onPaint={loadApp} /> : <AppDefaultBg />}
          </View>
        )}
      </View>
    </WindowProvider>
  );
}
