import { ScrollView } from "react-native";
import { useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { isClaimComplete } from "../claim/claimRules";
import { openClaimStep } from "../claim/openClaimStep";
import { sendClaim } from "../claim/sendClaim";
import { getClaim } from "../selectors";
import "../claim/texts";

export function ClaimReview({ componentId }: { componentId: string }) {
  const isComplete = isClaimComplete(useSelector(getClaim));
  const openTerms = () =>
    openClaimStep(componentId, "makeNewClaimTermsConditions", t("UI_EB_MAKE_CLAIM_EXPANSION_TNC_TITLE"));
  return (
    <ScrollView>
      <VimoButton label={t("UI_EB_MAKE_CLAIM_TERMS_AGREEMENT")} onPress={openTerms} />
      <VimoButton
        label={t("UI_EB_MAKE_CLAIM_EXPANSION_REVIEW_SUBMIT")}
        disabled={!isComplete}
        onPress={() => isComplete && sendClaim()}
      />
    </ScrollView>
  );
}
