import type { StyleProp, ViewStyle } from "react-native";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  label: string;
  isOutlined?: boolean;
  disabled?: boolean;
  /** Reports presses to analytics. True by default. */
  gaEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/** The rounded button of the tracker's screens. */
export function PillButton({ label, isOutlined, disabled, gaEnabled = true, style, onPress }: Props) {
  return (
    <JovTouchableOpacity
      disabled={disabled}
      gaEnabled={gaEnabled}
      gaText={label}
      onPress={onPress}
      style={[styles.button, isOutlined && styles.outlined, disabled && styles.disabled, style]}
    >
      <JovText style={[styles.label, isOutlined && styles.outlinedLabel]}>{label}</JovText>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 244,
    minHeight: 48,
    maxWidth: "100%",
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$vimoAppColor",
  },
  outlined: { borderWidth: 1, borderColor: "$vimoAppColor", backgroundColor: "$white" },
  disabled: { backgroundColor: "$gray" },
  label: { color: "$white", fontWeight: "600", lineHeight: 22, textAlign: "center" },
  outlinedLabel: { color: "$vimoAppColor" },
});
