import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export const NoDocuments = () => <JovText style={styles.text}>{t("UI_DOCUMENT_EMPTY_PAGE")}</JovText>;

const styles = StyleSheet.create({
  text: { marginTop: 32, color: "$textColor", fontSize: 22, lineHeight: 28, textAlign: "center" },
});
