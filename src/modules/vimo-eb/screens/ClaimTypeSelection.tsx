import { ScrollView } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { beginClaim } from "../claim/beginClaim";
import { openClaimStep } from "../claim/openClaimStep";
import type { ClaimedPolicy } from "../claim/types";
import { getMakeAClaimLabels } from "../selectors";

export function ClaimTypeSelection({ componentId, ...policy }: ClaimedPolicy & { componentId: string }) {
  const language = useSelector(getLanguage);
  const { typeSelectionOutpatientTitle } = useSelector(getMakeAClaimLabels);
  const openOutpatientClaim = () => {
    beginClaim(policy);
    openClaimStep(componentId, "makeNewClaim");
  };
  return (
    <ScrollView>
      <VimoButton
        label={resolveMultiLangStringByLang(typeSelectionOutpatientTitle, language)}
        onPress={openOutpatientClaim}
      />
    </ScrollView>
  );
}
