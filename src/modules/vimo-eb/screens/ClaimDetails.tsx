import { ScrollView } from "react-native";
import { useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { isFormComplete } from "../claim/claimRules";
import { openClaimStep } from "../claim/openClaimStep";
import { getClaim } from "../selectors";
import "../claim/texts";

export function ClaimDetails({ componentId }: { componentId: string }) {
  const claim = useSelector(getClaim);
  const isComplete = isFormComplete(claim);
  return (
    <ScrollView>
      <VimoButton
        label={t("UI_NEXT")}
        disabled={!isComplete}
        onPress={() => isComplete && openClaimStep(componentId, "makeNewClaimUpload")}
      />
    </ScrollView>
  );
}
