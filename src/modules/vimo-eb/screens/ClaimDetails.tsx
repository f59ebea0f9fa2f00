// The first step of a claim: the patient, the visit to the doctor, and other insurers.
import { View } from "react-native";
import { t } from "@/framework/texts";
import { KeyboardScrollView } from "@/platform/input/keyboard";
import { LoadingView } from "@/src/components/LoadingView";
import { UnavailablePage } from "@/src/components/Unavailable";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { isFormComplete, isFormLoaded } from "../claim/claimRules";
import { loadClaimForm } from "../claim/loadClaim";
import { openClaimStep } from "../claim/openClaimStep";
import { ClaimButton } from "../components/ClaimButton";
import { ClaimDisclaimer } from "../components/ClaimDisclaimer";
import { ClaimStepHeader } from "../components/ClaimStepHeader";
import { claimStyles } from "../components/claimStyles";
import { DeleteClaimLink } from "../components/DeleteClaimLink";
import { OtherInsurerSection } from "../components/OtherInsurerSection";
import { PatientSection } from "../components/PatientSection";
import { VisitSection } from "../components/VisitSection";
import { useClaim, withClaim } from "../components/withClaim";
import "../claim/texts";

export const ClaimDetails = withClaim(({ componentId }) => {
  const claim = useClaim();
  if (claim.isLoading) return <LoadingView />;
  if (!isFormLoaded(claim)) return <UnavailablePage onReload={() => loadClaimForm(claim.id)} />;
  return (
    <View style={claimStyles.page}>
      <KeyboardScrollView contentContainerStyle={claimStyles.content}>
        <ClaimStepHeader reached={1} />
        <ClaimDisclaimer />
        <PatientSection />
        <VisitSection />
        <OtherInsurerSection />
        <ClaimButton
          label={t("UI_NEXT")}
          isEnabled={isFormComplete(claim)}
          onPress={() => openClaimStep(componentId, "makeNewClaimUpload", { claimId: claim.id })}
        />
        <DeleteClaimLink componentId={componentId} />
      </KeyboardScrollView>
      {claim.isDiagnosisLoading && <LoadingView style={styles.veil} />}
    </View>
  );
});

const styles = StyleSheet.create({ veil: { backgroundColor: "rgba(255, 255, 255, 0.6)" } });
