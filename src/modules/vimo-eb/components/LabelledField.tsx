import type { ReactNode } from "react";
import { View } from "react-native";
import { LiveRegion } from "@/platform/accessibility/LiveRegion";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { claimStyles } from "./claimStyles";

interface Props {
  label: string;
  /** True if screen readers must read the label, because the field below doesn't include it in its own name. */
  isLabelReadable?: boolean;
  hint?: string;
  /** Says what is wrong with the answer. */
  error?: string | false;
  children: ReactNode;
}

export function LabelledField({ label, isLabelReadable = false, hint, error, children }: Props) {
  return (
    <View style={styles.field}>
      <JovText aria-hidden={!isLabelReadable} style={claimStyles.label}>
        {label}
      </JovText>
      {hint && <JovText style={claimStyles.hint}>{hint}</JovText>}
      {children}
      {error && (
        <LiveRegion says={error}>
          <JovText style={claimStyles.error}>{error}</JovText>
        </LiveRegion>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
