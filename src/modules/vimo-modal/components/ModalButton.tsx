import type { ColorValue } from "react-native";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  label: string;
  isPrimary: boolean;
  /** Only for secondary buttons. */
  borderColor?: ColorValue;
  gaEnabled: boolean;
  gaText?: string;
  onPress(): void;
}

export function ModalButton({ label, isPrimary, borderColor, gaEnabled, gaText, onPress }: Props) {
  return (
    <JovTouchableOpacity
      gaEnabled={gaEnabled}
      gaText={gaText || label}
      onPress={onPress}
      style={[
        styles.button,
        isPrimary ? styles.primary : styles.secondary,
        !isPrimary && borderColor && { borderColor },
      ]}
    >
      <JovText style={[styles.label, isPrimary ? styles.primaryLabel : styles.secondaryLabel]}>{label}</JovText>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: "center",
    justifyContent: "center",
    width: 240,
    maxWidth: "100%",
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: "$vimoAppColor",
  },
  primary: { backgroundColor: "$vimoAppColor" },
  secondary: { backgroundColor: "$white" },
  label: { fontWeight: "600", textAlign: "center" },
  primaryLabel: { color: "$white" },
  secondaryLabel: { color: "$vimoAppColor" },
});
