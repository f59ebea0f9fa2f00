// The outcome page of a claim: shows whether the insurer has received it, and what happens next. The customer can't go
// back to the claim from here.
import { useContext, useEffect, useSyncExternalStore } from "react";
import { ScrollView, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { type KeyAfter, t } from "@/framework/texts";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { appState, onAppState } from "@/platform/device/appState";
import { useIsQuestionOpen } from "@/platform/dialogs/questions";
import { useIsInFront } from "@/platform/navigation/screenId";
import type { ClaimedPolicy } from "@/src/shared/policies/group/claimTypes";
import { fetchClaimSubmissionBanner } from "@/src/shared/policies/group/policyBannerActions";
import { getClaimSubmissionBanner } from "@/src/shared/policies/group/selectors";
import { useBackKey } from "@/src/utils/useBackKey";
import { ScreenCovered } from "@/src/utils/useStatusBar";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { markEBClaimOutcomeRead } from "../actions/claimActions";
import { FeaturePageStaticBanner } from "../banners/FeaturePageStaticBanner";
import { describePolicy } from "../claim/describePolicy";
import type { SentClaim } from "../claim/sendClaim";
import { ClaimButton } from "../components/ClaimButton";
import { claimStyles } from "../components/claimStyles";
import { NoClaimView } from "../components/NoClaimView";
import "../claim/texts";

const text = (name: KeyAfter<"UI_EB_MAKE_CLAIM_EXPANSION_SUBMISSION_">) =>
  t(`UI_EB_MAKE_CLAIM_EXPANSION_SUBMISSION_${name}`);

interface StepProps {
  title: string;
  children?: string;
  /** True if the claim has reached this step. */
  isReached?: boolean;
  isLast?: boolean;
}

const Step = ({ title, children, isReached, isLast }: StepProps) => (
  <View style={styles.step}>
    <View style={styles.track}>
      <View style={[styles.dot, isReached && styles.reached]} />
      {!isLast && <View style={styles.line} />}
    </View>
    <View style={[styles.stepTexts, !isLast && styles.apart]}>
      <JovText style={[claimStyles.label, isReached && styles.here]}>{title}</JovText>
      {children && <JovText style={claimStyles.hint}>{children}</JovText>}
    </View>
  </View>
);

const Progress = () => (
  <View style={claimStyles.card}>
    <View>
      <Step isReached title={text("POSITION")} />
      <Step title={text("ASSESMENT")}>{text("ASSESMENT_TEXT")}</Step>
      <Step isLast title={text("RELEASE")}>
        {text("RELEASE_TEXT")}
      </Step>
    </View>
  </View>
);

const outcomes = {
  sent: { title: "SUCCESS_TITLE", message: "SUCCESS", button: "BUTTON" },
  failed: { title: "ERROR", message: "FAILED", button: "FAILED_BUTTON" },
} as const;

/** Shows the outcome, and announces it. Otherwise screen readers would begin with the screen's title. */
function Outcome({ title, message, policy }: { title: string; message: string; policy: ClaimedPolicy }) {
  useAnnouncement(`${title} ${message}`);
  return (
    <View style={styles.outcome}>
      <JovText role="heading" style={[claimStyles.heading, styles.centred]}>
        {title}
      </JovText>
      <JovText style={[claimStyles.text, styles.centred]}>{message}</JovText>
      {/* Names the policy, since the customer may have sent another claim meanwhile. */}
      <JovText style={[claimStyles.hint, styles.centred]}>{describePolicy(policy)}</JovText>
    </View>
  );
}

/** The insurer's banner, which is only shown if the claim was sent. */
function Banner({ policy }: { policy: ClaimedPolicy }) {
  const dispatch = useDispatch();
  const banner = useSelector(getClaimSubmissionBanner);
  const { policyNumber = "", certificateNumber = "", dependentNumber = "" } = policy;
  useEffect(() => {
    dispatch(fetchClaimSubmissionBanner({ policyNumber, certificateNumber, dependentNumber }));
  }, [dispatch, policyNumber, certificateNumber, dependentNumber]);
  return banner.text ? <FeaturePageStaticBanner {...banner} /> : null;
}

/**
 * An outcome counts as read after this time. When the customer returns to the app, it may lock a moment later, before
 * they have read anything.
 */
const READ_DELAY_MS = 1000;

/**
 * Marks a success as read as soon as the customer can see it. A failure is shown again until they press its button, so
 * that they can't miss it.
 */
function useMarkAsRead({ id: claimId = "", outcome }: Partial<SentClaim> = {}): void {
  const dispatch = useDispatch();
  const isInView = useIsInFront();
  // Without a network, another page covers this one.
  const isCovered = useContext(ScreenCovered);
  const isUnlocked = useSelector(getIsUnlocked);
  const isAppInFront = useSyncExternalStore(onAppState, appState) === "active";
  // An alert may say that the session has ended. Its button signs the customer out before they have read the outcome.
  const isAsked = useIsQuestionOpen();
  const isReading = outcome === "sent" && isInView && !isCovered && !isAsked && isUnlocked && isAppInFront;
  useEffect(() => {
    if (!isReading) return undefined;
    const timer = setTimeout(dispatch, READ_DELAY_MS, markEBClaimOutcomeRead({ claimId }));
    return () => clearTimeout(timer);
  }, [dispatch, isReading, claimId]);
}

interface Props {
  componentId: string;
  /** The claim with its outcome. Undefined if a link has opened the page by its name. */
  sentClaim?: SentClaim;
}

export function ClaimOutcomePage({ componentId, sentClaim }: Props) {
  const dispatch = useDispatch();
  const outcome = sentClaim?.outcome;
  useMarkAsRead(sentClaim);
  useBackKey(() => undefined, outcome !== undefined);
  if (!outcome || outcome === "pending") return <NoClaimView componentId={componentId} />;

  const { id: claimId, policy } = sentClaim;
  const { title, message, button } = outcomes[outcome];
  const isSent = outcome === "sent";
  const leave = () => {
    dispatch(markEBClaimOutcomeRead({ claimId }));
    // Builds the first screen again, which closes all steps of the claim.
    dispatch({ type: USER_CHANGE_LOCALE });
  };
  return (
    <ScrollView style={claimStyles.page} contentContainerStyle={claimStyles.content}>
      <Outcome title={text(title)} message={text(message)} policy={policy} />
      {isSent && <Progress />}
      <ClaimButton label={text(button)} onPress={leave} />
      {isSent && <Banner policy={policy} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  outcome: { gap: 8, paddingVertical: 16 },
  centred: { textAlign: "center" },
  step: { flexDirection: "row", gap: 12 },
  track: { width: 24, alignItems: "center" },
  dot: { width: 16, height: 16, marginVertical: 3, borderWidth: 2, borderColor: "$vimoAppColor", borderRadius: 8 },
  reached: { backgroundColor: "$vimoAppColor" },
  line: { flex: 1, width: 2, backgroundColor: "$vimoAppColor" },
  stepTexts: { flex: 1 },
  apart: { paddingBottom: 24 },
  here: { color: "$vimoAppColor" },
});
