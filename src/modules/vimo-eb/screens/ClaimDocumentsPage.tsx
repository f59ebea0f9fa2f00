// The second step of a claim: photos of the receipts and of other documents.
import { View } from "react-native";
import { type KeyAfter, t } from "@/framework/texts";
import { KeyboardScrollView } from "@/platform/input/keyboard";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { HERBALIST, hasRequiredDocuments } from "../claim/claimRules";
import { receiptLabel, referralLabel } from "../claim/documentTexts";
import { openClaimStep } from "../claim/openClaimStep";
import { ClaimButton } from "../components/ClaimButton";
import { ClaimDocuments } from "../components/ClaimDocuments";
import { ClaimStepHeader } from "../components/ClaimStepHeader";
import { claimStyles } from "../components/claimStyles";
import { useClaim, withClaim } from "../components/withClaim";
import "../claim/texts";

const text = (name: KeyAfter<"UI_EB_MAKE_CLAIM_EXPANSION_UPLOAD_DOCS_">) =>
  t(`UI_EB_MAKE_CLAIM_EXPANSION_UPLOAD_DOCS_${name}`);

export const ClaimDocumentsPage = withClaim(({ componentId }) => {
  const { id, form } = useClaim();
  return (
    <KeyboardScrollView style={claimStyles.page} contentContainerStyle={claimStyles.content}>
      <ClaimStepHeader reached={2} />
      <View style={claimStyles.card}>
        <View>
          <JovText role="heading" style={claimStyles.heading}>
            {text("HEADER")}
          </JovText>
          <JovText style={claimStyles.text}>{text("SUB_HEADER")}</JovText>
          <JovText style={claimStyles.hint}>{text("MAX_NUMBER")}</JovText>
        </View>
        <ClaimDocuments category="receipt" label={receiptLabel(form)} />
        {form.consultationType !== HERBALIST && <ClaimDocuments category="referral" label={referralLabel(form)} />}
        <ClaimDocuments category="supplementary" label={text("SUPPLEMENTARY")} hint={text("SUPPLEMENTARY_DOCS")} />
        <JovText style={claimStyles.hint}>{text("REQUIRED")}</JovText>
      </View>
      <ClaimButton
        label={t("UI_NEXT")}
        isEnabled={hasRequiredDocuments(form)}
        onPress={() => openClaimStep(componentId, "makeNewClaimReview", { claimId: id })}
      />
    </KeyboardScrollView>
  );
});
