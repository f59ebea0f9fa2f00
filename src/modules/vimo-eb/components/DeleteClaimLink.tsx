import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { hasEntries } from "../claim/claimRules";
import { closeClaimPages } from "../claim/closeClaimPages";
import { deleteClaim } from "../claim/deleteClaim";
import { useClaim } from "./withClaim";
import "../claim/texts";

/**
 * Lets the customer delete a claim that they no longer want to make. Otherwise the app keeps it until it's sent or too
 * old, or until they sign out.
 */
export function DeleteClaimLink({ componentId }: { componentId: string }) {
  const { id, form } = useClaim();
  if (!hasEntries(form)) return null;
  const label = t("UI_EB_MAKE_CLAIM_DROP_LINK");
  const drop = async () => {
    if (await deleteClaim(id)) closeClaimPages(id, componentId);
  };
  return (
    <JovTouchableOpacity gaEnabled gaText={label} onPress={drop} style={styles.link}>
      <JovText style={styles.label}>{label}</JovText>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: "center", minHeight: 44, justifyContent: "center", paddingHorizontal: 16 },
  label: { color: "$vimoAppColor", fontSize: "$fontSizeBodyText1", lineHeight: 20, fontWeight: "600" },
});
