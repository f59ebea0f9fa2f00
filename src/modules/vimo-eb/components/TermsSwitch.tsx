import { View } from "react-native";
import { t } from "@/framework/texts";
import { VimoSwitch } from "@/src/components/VimoSwitch";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { useClaim } from "./claimStep";
import { claimStyles } from "./claimStyles";

/** Shows whether the customer has accepted the terms. What a press does is up to the page. */
export function TermsSwitch({ onPress }: { onPress(): void }) {
  const { agreed = false } = useClaim().form;
  const label = t("UI_EB_MAKE_CLAIM_TERMS_AGREEMENT");
  return (
    <JovTouchableOpacity
      role="switch"
      aria-checked={agreed}
      aria-label={label}
      gaEnabled
      gaText={label}
      onPress={onPress}
      style={styles.row}
    >
      <JovText style={[claimStyles.text, styles.grows]}>{label}</JovText>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.picture}>
        <VimoSwitch value={agreed} />
      </View>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
  grows: { flex: 1 },
  picture: { pointerEvents: "none" },
});
