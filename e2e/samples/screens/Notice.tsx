// An overlay, which covers all screens and modals.
import { View } from "react-native";
import { dismissCustomOverlay } from "@/framework/navigation/navigationService";
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Button } from "../components/Page";
import { NOTICE_ID } from "../definition";

/**
 * Gets no `componentId`, so the shared ID is what ties the button to this overlay: it must be the
 * one under which `init` registers it and Home shows it. The role and the label let tests and
 * screen readers find the card as a dialog.
 */
export function Notice() {
  return (
    <View style={styles.place}>
      <View style={styles.card} role="dialog" aria-label={t("SAMPLE_NOTICE")}>
        <JovText style={styles.title}>{t("SAMPLE_NOTICE")}</JovText>
        <JovText style={styles.text}>{t("SAMPLE_NOTICE_TEXT")}</JovText>
        <Button label={t("SAMPLE_CLOSE")} onPress={() => dismissCustomOverlay(NOTICE_ID)} />
      </View>
    </View>
  );
}

/**
 * `place` centres the card and has no background of its own, so it doesn't paint over what lies
 * beneath.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: "center", padding: 24 },
  card: { padding: 24, borderRadius: 16, backgroundColor: "$white" },
  title: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 26 },
  text: { marginTop: 8, color: "#5b5f77", lineHeight: 22 },
});
