import { Image, View } from "react-native";
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export function EmptyView() {
  return (
    <View style={styles.view}>
      <Image source={require("../assets/email-dark-circle.png")} style={styles.picture} />
      <JovText style={styles.text}>{t("UI_HAVE_NO_NOTIFICATIONS")}</JovText>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, paddingVertical: 48 },
  picture: { width: 72, height: 72 },
  text: { color: "#666666", lineHeight: 22, textAlign: "center" },
});
