import { View } from "react-native";
import { t } from "@/framework/texts";
import { useScreenAnnouncement } from "@/platform/accessibility/useScreenAnnouncement";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "../claim/texts";

const steps = ["FIRST", "SECOND"] as const;

/** Shows which step the customer has reached: first the claim's details, then its documents. */
export function ClaimStepHeader({ reached }: { reached: 1 | 2 }) {
  const name = t(`UI_EB_MAKE_CLAIM_STEP_${reached}`);
  // The pages of both steps have the same title, so screen readers announce the step.
  useScreenAnnouncement(name);
  return (
    <View accessible role="img" aria-label={name} style={styles.steps}>
      <View style={[styles.line, reached > 1 && styles.reached]} />
      {steps.map((step, index) => {
        const isReached = index < reached;
        return (
          <View key={step} style={styles.step}>
            <View style={[styles.circle, isReached && styles.reached]}>
              <JovText style={styles.number} maxFontSizeMultiplier={1}>
                {index + 1}
              </JovText>
            </View>
            <JovText style={[styles.label, isReached && styles.reachedLabel]}>
              {t(`UI_EB_MAKE_CLAIM_EXPANSION_${step}_HEADER`)}
            </JovText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: "row", paddingVertical: 8 },
  step: { width: "50%", alignItems: "center", gap: 8 },
  /** Connects the two circles. */
  line: { position: "absolute", top: 23, left: "25%", width: "50%", height: 2, backgroundColor: "$grayBorderColor" },
  circle: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$buttonColorInactive",
  },
  reached: { backgroundColor: "$vimoAppColor" },
  number: { color: "$white", fontSize: "$fontSizeBodyText2", fontWeight: "600" },
  label: { color: "#696869", fontSize: "$fontSizeCaption2", lineHeight: 16, fontWeight: "600", textAlign: "center" },
  reachedLabel: { color: "$vimoAppColor" },
});
