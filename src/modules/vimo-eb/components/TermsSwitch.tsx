import { t } from "@/framework/texts";
import { DisplayOnlyControl } from "@/platform/accessibility/DisplayOnlyControl";
import { VimoSwitch } from "@/src/components/VimoSwitch";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { claimStyles } from "./claimStyles";
import { useClaim } from "./withClaim";
import "../claim/texts";

interface Props {
  /** True if a press opens the terms. Otherwise a press accepts them, or withdraws the consent. */
  isLink?: boolean;
  onPress(): void;
}

/** Shows whether the customer has accepted the terms. */
export function TermsSwitch({ isLink = false, onPress }: Props) {
  const { agreed = false } = useClaim().form;
  const label = t("UI_EB_MAKE_CLAIM_TERMS_AGREEMENT");
  const spoken = isLink
    ? ({ role: "button", "aria-label": t(`UI_EB_MAKE_CLAIM_TERMS_${agreed ? "ACCEPTED" : "OPEN"}`) } as const)
    : ({ role: "switch", "aria-label": label, "aria-checked": agreed } as const);
  return (
    <JovTouchableOpacity {...spoken} gaEnabled gaText={label} onPress={onPress} style={styles.row}>
      <JovText style={[claimStyles.text, styles.grows]}>{label}</JovText>
      <DisplayOnlyControl>
        <VimoSwitch value={agreed} />
      </DisplayOnlyControl>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
  grows: { flex: 1 },
});
