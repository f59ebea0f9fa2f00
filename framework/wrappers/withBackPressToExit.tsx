// Android: asks before the back button closes the app.
import { memo, useLayoutEffect, useRef, useState } from "react";
import { View } from "react-native";
import { os } from "@/platform/device/os";
import { exitApp, onBack } from "@/platform/input/back";
import { useIsInFront } from "@/platform/navigation/screenId";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { ANDROID_BACK_TO_EXIT } from "../actionTypes";
import { store } from "../store/storeIndex";
import { t } from "../texts";
import { createWrapper } from "./wrapper";

const WAIT_MS = 3000;

function useBackPressToExit(): boolean {
  const isInView = useIsInFront();
  const [waitBackPressToExit, setWaitBackPressToExit] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // A layout effect, so that the screen's own handlers subscribe later and come first.
  useLayoutEffect(() => {
    if (!isInView || os() === "ios") return undefined;
    return onBack(() => {
      if (timer.current) {
        store.dispatch({ type: ANDROID_BACK_TO_EXIT });
        exitApp();
        return true;
      }
      setWaitBackPressToExit(true);
      timer.current = setTimeout(() => {
        timer.current = undefined;
        setWaitBackPressToExit(false);
      }, WAIT_MS);
      return true;
    });
  }, [isInView]);
  return waitBackPressToExit;
}

export const withBackPressToExit = createWrapper("withBackPressToExit", (Screen) => {
  // The wrapper renders again whenever the screen appears or disappears. `memo` spares the screen itself.
  const Kept = memo(Screen);
  return function BackPressToExit(props: { componentId: string }) {
    const isAsking = useBackPressToExit();
    return (
      <View style={styles.container}>
        <Kept {...props} />
        {isAsking && (
          <View style={styles.bottom} pointerEvents="none" accessibilityLiveRegion="polite">
            <JovText style={styles.prompt}>{t("UI_MAIN_PRESS_BACK_TO_EXIT")}</JovText>
          </View>
        )}
      </View>
    );
  };
});

const styles = StyleSheet.create({
  container: { flex: 1 },
  // Above the chat button, which is higher than the tab bar.
  bottom: { position: "absolute", right: 16, bottom: 48, left: 16, alignItems: "center" },
  prompt: {
    overflow: "hidden",
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: "rgba(0, 0, 0, 0.85)",
    color: "$white",
    textAlign: "center",
  },
});
