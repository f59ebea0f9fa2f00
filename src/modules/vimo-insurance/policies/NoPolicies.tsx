import { ScrollView } from "react-native";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { getErrorSupportDeeplink } from "../selectors";

const openSupport = () => openIfPossible(deepLinkFormat(getErrorSupportDeeplink(store.getState())));

/** In place of the list: no policy is eligible, or nobody could find out. */
export function NoPolicies({ hasFailed }: { hasFailed: boolean }) {
  const reason = hasFailed ? "UI_INSURANCE_FEATURE_UNAVAILABLE" : "UI_INSURANCE_FEATURE_NO_POLICY";
  return (
    <ScrollView contentContainerStyle={styles.message} alwaysBounceVertical={false}>
      <JovText role="heading" style={styles.title}>
        {t(`${reason}_TITLE`).trim()}
      </JovText>
      <JovText style={styles.description}>{t(reason)}</JovText>
      <VimoButton
        type="outline"
        label={t("UI_INSURANCE_CALL_CUSTOMER_SUPPORT")}
        onPress={openSupport}
        style={styles.button}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  message: { flexGrow: 1, padding: 24 },
  title: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 28 },
  description: { marginTop: 16, color: "$textColor", lineHeight: 24 },
  button: { alignSelf: "center", marginTop: 32 },
});
