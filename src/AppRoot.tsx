// What the system draws: at first only the opening, and behind it the app, which takes over with its first screen.
// All that isn't needed to draw the opening has to stay out of this file's imports, or every start waits for it.
import { retry } from "es-toolkit/function/retry";
import { lazy, Suspense, useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { RootState } from "@/framework/state";
import { readSavedState } from "@/framework/store/savedState";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { WindowProvider } from "@/platform/device/os";
import { recordTouchesProps, TapBlocker } from "@/platform/input/TapBlocker";
import { BeforeLoginSkeleton } from "./modules/main/beforeLogin/BeforeLoginSkeleton";

/** Once per process, also when Android opens the app anew in one that lives on. */
const App = lazy(async () => {
  // In a browser the code comes over the network.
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
          // Not before: the first screen looks like the opening, and a press on it counts at once.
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
