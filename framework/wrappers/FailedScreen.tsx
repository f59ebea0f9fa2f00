// Replaces a screen that has failed to render.
import { View } from "react-native";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { canGoBack, goBack } from "@/platform/navigation/navigation";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { mergeTexts, t } from "../texts";

/**
 * Runs when the module loads, so the texts are in place before the first render asks for them. A
 * key that is added here needs both languages.
 */
const texts = mergeTexts({
  en: {
    UI_SCREEN_FAILED: "Sorry, this page can't be shown right now.",
    UI_SCREEN_FAILED_RETRY: "Try again",
    UI_SCREEN_FAILED_BACK: "Go back",
  },
  zh: {
    UI_SCREEN_FAILED: "抱歉，暫時無法顯示此頁面。",
    UI_SCREEN_FAILED_RETRY: "重試",
    UI_SCREEN_FAILED_BACK: "返回",
  },
});

/**
 * Adds the keys above to those that `t` accepts. Without this, the calls below wouldn't compile,
 * although the texts would exist at run time.
 */
declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}

/**
 * Keeps no state of its own: `onRetry` has to bring the failed screen back. The back button is
 * left out when `canGoBack()` returns false during the render, and then trying again is the only
 * choice on the page.
 */
export function FailedScreen({ onRetry }: { onRetry(): void }) {
  const message = t("UI_SCREEN_FAILED");
  // Gets the same string that is drawn below, so the announced and the visible message can't
  // differ.
  useAnnouncement(message);
  return (
    <View style={styles.screen}>
      <JovText style={styles.message}>{message}</JovText>
      <JovTouchableOpacity style={styles.button} onPress={onRetry}>
        <JovText style={styles.retry}>{t("UI_SCREEN_FAILED_RETRY")}</JovText>
      </JovTouchableOpacity>
      {canGoBack() && (
        <JovTouchableOpacity style={styles.button} onPress={goBack}>
          <JovText style={styles.back}>{t("UI_SCREEN_FAILED_BACK")}</JovText>
        </JovTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "center", padding: 24, backgroundColor: "$white" },
  message: { marginBottom: 24, textAlign: "center", fontSize: "$fontSizeBodyText3" },
  button: { minHeight: 44, alignItems: "center", justifyContent: "center" },
  retry: { color: "$purpleishBlue", fontFamily: "$fontFamilyBold" },
  back: { color: "$purpleishBlue" },
});
