import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  label: string;
  isEnabled?: boolean;
  onPress(): void;
}

/** The button at the end of a step. It's grey until the step is complete. */
export function ClaimButton({ label, isEnabled = true, onPress }: Props) {
  const caption = label.toUpperCase();
  return (
    <JovTouchableOpacity
      disabled={!isEnabled}
      gaEnabled
      gaText={caption}
      onPress={onPress}
      style={[styles.button, !isEnabled && styles.disabled]}
    >
      <JovText style={styles.label}>{caption}</JovText>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: "center",
    width: 225,
    minHeight: 40,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$vimoAppColor",
  },
  disabled: { backgroundColor: "$grayBorderColor" },
  label: { color: "$white", fontSize: "$fontSizeBodyText2", lineHeight: 22, fontWeight: "600", textAlign: "center" },
});
