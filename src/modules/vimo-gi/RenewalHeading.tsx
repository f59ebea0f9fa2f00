/*
 * Draws a fixed title and description from the app's texts, without props or state. The shared
 * texts are imported without a name, just for the effect of loading them, so the import looks
 * unused but must stay.
 */
import { View } from "react-native";
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "@/src/shared/policies/texts";

/** The heading above policies whose renewal payment is being processed. */
export const RenewalHeading = () => (
  <View style={styles.block}>
    <JovText role="heading" style={styles.title}>
      {t("UI_INSURANCE_RENEW_POLICY_HEADER")}
    </JovText>
    <JovText style={styles.description}>{t("UI_INSURANCE_RENEW_POLICY_DESCRIPTION")}</JovText>
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: 24 },
  title: { color: "#333", fontWeight: "600" },
  description: { marginTop: 8, color: "#5f5f5f", fontSize: 12, lineHeight: 18 },
});
