import type { ReactNode } from "react";
import { View } from "react-native";
import { LiveView } from "@/platform/LiveView";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { claimStyles } from "./claimStyles";

interface Props {
  label: string;
  hint?: string;
  /** What is wrong with the answer. */
  error?: string | false;
  children: ReactNode;
}

export function LabelledField({ label, hint, error, children }: Props) {
  return (
    <View style={styles.field}>
      <JovText style={claimStyles.label}>{label}</JovText>
      {hint && <JovText style={claimStyles.hint}>{hint}</JovText>}
      {children}
      {error && (
        <LiveView says={error}>
          <JovText style={claimStyles.error}>{error}</JovText>
        </LiveView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
