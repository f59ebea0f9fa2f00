// The first step of a claim: who saw the doctor, when, what for, and who else pays.
import { View } from "react-native";
import { useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { KeyboardScrollView } from "@/platform/keyboard";
import { LoadingView } from "@/src/components/LoadingView";
import { NetworkErrorView } from "@/src/components/NetworkErrorView";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { canFillIn, isFormComplete } from "../claim/claimRules";
import { loadClaimForm } from "../claim/loadClaim";
import { openClaimStep } from "../claim/openClaimStep";
import { ClaimButton } from "../components/ClaimButton";
import { ClaimDisclaimer } from "../components/ClaimDisclaimer";
import { ClaimStepHeader } from "../components/ClaimStepHeader";
import { claimStyles } from "../components/claimStyles";
import { NoClaimView } from "../components/NoClaimView";
import { OtherInsurerSection } from "../components/OtherInsurerSection";
import { PatientSection } from "../components/PatientSection";
import { VisitSection } from "../components/VisitSection";
import { getClaim } from "../selectors";
import "../claim/texts";

export function ClaimDetails({ componentId }: { componentId: string }) {
  const claim = useSelector(getClaim);
  if (claim.isLoading) return <LoadingView />;
  if (!claim.policy) return <NoClaimView componentId={componentId} />;
  if (!canFillIn(claim)) return <NetworkErrorView buttonText={t("UI_RELOAD")} onReload={loadClaimForm} />;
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
          onPress={() => openClaimStep(componentId, "makeNewClaimUpload")}
        />
      </KeyboardScrollView>
      {claim.isDiagnosisLoading && <LoadingView style={styles.veil} />}
    </View>
  );
}

const styles = StyleSheet.create({ veil: { backgroundColor: "rgba(255, 255, 255, 0.6)" } });
