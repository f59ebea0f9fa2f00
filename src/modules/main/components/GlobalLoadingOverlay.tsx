// Blocks the screen while the app opens something. The loading view appears if that takes longer than a moment, and
// hides while a dialog is open.
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { cancelWaits } from "@/framework/navigation/waits";
import { getIsAutoRedirecting, getIsUnlocked } from "@/framework/system/systemSelectors";
import { os } from "@/platform/device/os";
import { useIsQuestionOpen } from "@/platform/dialogs/questions";
import { canGoBack } from "@/platform/navigation/navigation";
import { RoundBackButton } from "@/src/components/RoundBackButton";
import { useBackKey } from "@/src/utils/useBackKey";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { LoadingOverlay } from "@/vimo-mobile-stylesheet/LoadingOverlay";

const SHOW_AFTER_MS = 300;

export function GlobalLoadingOverlay() {
  const [isLate, setLate] = useState(false);
  const isVisible = !useIsQuestionOpen() && isLate;
  // True if the customer waits for something that they have started on a page (`startWait`). They can't cancel a start
  // of the app or a sign-out.
  const canCancel = useSelector(getIsAutoRedirecting);
  const hasLogo = !useSelector(getIsUnlocked) && !canGoBack();
  useBackKey(cancelWaits, canCancel);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), SHOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={StyleSheet.absoluteFill}>
      {isVisible && <LoadingOverlay />}
      {/* Covers the top bar's own back button. On the before-login screen it's below the logo. */}
      {isVisible && canCancel && (
        <RoundBackButton
          onPress={cancelWaits}
          style={{
            top: getStatusBarHeight() + (hasLogo ? 50 : 6),
            left: os() === "ios" ? 14 : 12,
            backgroundColor: "#26263a",
          }}
        />
      )}
    </View>
  );
}
