/*
 * Draws one policy as a card with a title, a line of numbers and optional children. A disabled
 * card is a plain view, and any other is a touchable that passes the policy's identifiers to
 * `onPress`. Both take their numbers from `numbersOf`, so the text is the same in either state.
 */
import type { ReactNode } from "react";
import { Image, View } from "react-native";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { policyCardStyles } from "./policyCardStyles";
import type { Policy } from "./policyTypes";

interface Props
  extends Pick<
    Policy,
    "id" | "policyNumber" | "certificateNumber" | "dependentNumber" | "entityCode" | "jovGoalPolicy"
  > {
  cardTitle: string;
  isLapsedPolicy?: boolean;
  /** The card is grey and can't be pressed. */
  disabled?: boolean;
  onPress?(id: string, entityCode?: string, dependentNumber?: string, certificateNumber?: string): void;
  /** Shown below the policy number. */
  children?: ReactNode;
}

/**
 * Non-breaking spaces, so the line can't wrap inside the gap.
 */
const GAP = "\u00a0".repeat(4);

/** Leaves out the certificate number of individual health policies: customers know these by the policy number alone. */
function numbersOf({ policyNumber = "", certificateNumber, entityCode }: Props): string {
  // Policy 123 with certificate 45 gives "PN: 123", the gap and "CN: 45". With the entity code
  // G4HK it gives just "PN: 123".
  const certificate = certificateNumber && entityCode !== "G4HK" ? `${GAP}CN: ${certificateNumber}` : "";
  return `PN: ${policyNumber}${certificate}`;
}

export function PolicyCard(props: Props) {
  const { cardTitle, disabled, isLapsedPolicy, jovGoalPolicy, onPress, children } = props;
  // Returns before the steps icon and the lapsed colour are applied, so a disabled card has
  // neither.
  if (disabled) {
    return (
      <View style={policyCardStyles.card}>
        <JovText style={policyCardStyles.disabledProductId}>{cardTitle}</JovText>
        <JovText style={policyCardStyles.disabledPolicyNo}>{numbersOf(props)}</JovText>
        {children}
      </View>
    );
  }
  // Any value but "Y", or a missing picture, leaves this undefined, and the card then has no
  // image.
  const steps = jovGoalPolicy === "Y" ? assetsMapping.get("images/steps-icon.png") : undefined;
  // The dependent number comes before the certificate number. Both are strings, so the compiler
  // wouldn't notice if they were swapped.
  const press = () => onPress?.(props.id, props.entityCode, props.dependentNumber, props.certificateNumber);
  return (
    <JovTouchableOpacity gaEnabled gaText={cardTitle} onPress={press} style={policyCardStyles.card}>
      <JovText style={[policyCardStyles.productId, isLapsedPolicy && styles.lapsed]}>{cardTitle}</JovText>
      <View style={policyCardStyles.policyNoContainer}>
        {steps && <Image source={steps} style={policyCardStyles.stepsIcon} accessible={false} />}
        <JovText style={[policyCardStyles.policyNo, styles.numbers]}>{numbersOf(props)}</JovText>
      </View>
      {children}
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  lapsed: { color: "#ff1721" },
  numbers: { flex: 1 },
});
