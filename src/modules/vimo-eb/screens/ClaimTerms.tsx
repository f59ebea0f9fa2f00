import { ScrollView } from "react-native";
import { pop } from "@/framework/navigation/navigationService";
import { t } from "@/framework/texts";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { changeClaim } from "../claim/changeClaim";
import "../claim/texts";

export function ClaimTerms({ componentId }: { componentId: string }) {
  const toggle = () => {
    changeClaim(({ agreed }) => ({ agreed: !agreed }));
    pop(componentId);
  };
  return (
    <ScrollView>
      <VimoButton label={t("UI_EB_MAKE_CLAIM_TERMS_AGREEMENT")} onPress={toggle} />
    </ScrollView>
  );
}
