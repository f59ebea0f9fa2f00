// What the system draws: at first only the opening, and behind it the app, which takes over with its first screen.
// All that isn't needed to draw the opening has to stay out of this file's imports, or every start waits for it.
import { retry } from "es-toolkit/function/retry";
import { lazy, Suspense, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { readSavedState } from "@/framework/store/savedState";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { WindowProvider } from "@/platform/os";
import { Opening } from "./modules/main/beforeLogin/Opening";

/** Once per process, also when Android opens the app anew in one that lives on. */
const App = lazy(async () => {
  // In a browser the code comes over the network.
  const { launchApp } = await retry(() => import("./launchApp"), { delay: 1000 });
  return { default: launchApp() };
});

export function AppRoot() {
  const [saved] = useState(readSavedState);
  const [isDrawn, setIsDrawn] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => setIsDrawn(true), []);
  return (
    <WindowProvider>
      <Suspense>{isDrawn && <App onOpen={() => setIsOpen(true)} />}</Suspense>
      {!isOpen && (
        <View style={StyleSheet.absoluteFill}>
          <Suspense fallback={<AppDefaultBg />}>
            <Opening saved={saved} />
          </Suspense>
        </View>
      )}
    </WindowProvider>
  );
}
