import { View } from "react-native";
import { mergeTexts, t } from "@/framework/texts";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

const texts = mergeTexts({
  en: { UI_SCREEN_NOT_FOUND: "Sorry, this page can't be found." },
  zh: { UI_SCREEN_NOT_FOUND: "抱歉，找不到此頁面。" },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}

/** Shown if a link names a screen that doesn't exist, or that it may not open. */
export function ScreenNotFound() {
  const message = t("UI_SCREEN_NOT_FOUND");
  useAnnouncement(message);
  return (
    <View style={styles.screen}>
      <AppDefaultBg />
      <JovText style={styles.message}>{message}</JovText>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "center", padding: 24 },
  message: { textAlign: "center", color: "$white", fontSize: "$fontSizeBodyText3" },
});
