// The buttons at the bottom of a page that asks for consent.
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/**
 * A busy button keeps its normal colours, while a disabled one turns grey. Both ignore presses.
 */
export interface ConsentButton {
  /** Shown in capitals. */
  label: string;
  onPress(): void;
  isDisabled?: boolean;
  /** True while the button's action is running. The button then shows a spinner and ignores presses. */
  isBusy?: boolean;
  /**
   * Has no visible effect while the button is disabled.
   */
  isOutlined?: boolean;
}

/**
 * Later styles win, so `disabled` must follow `outlined` to replace its white background. The
 * label's condition matches this: a disabled button keeps white text on grey. Analytics get the
 * label as it was passed, not in capitals.
 */
function Button({ label, onPress, isDisabled = false, isBusy = false, isOutlined = false }: ConsentButton) {
  return (
    <JovTouchableOpacity
      gaEnabled
      gaText={label}
      disabled={isDisabled || isBusy}
      onPress={onPress}
      style={[styles.button, isOutlined && styles.outlined, isDisabled && styles.disabled]}
    >
      {isBusy && <Spinner size="small" type="section" />}
      <JovText style={[styles.label, isOutlined && !isDisabled && styles.outlinedLabel]}>{label.toUpperCase()}</JovText>
    </JovTouchableOpacity>
  );
}

/**
 * The label is also the React key, so the labels in one list must differ.
 */
export function ConsentButtons({ buttons }: { buttons: readonly ConsentButton[] }) {
  // The larger of the inset and 16 is used, not their sum: an inset of 34 gives 34, and 0 gives
  // 16.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingBottom: Math.max(bottom, 16) }]}>
      {buttons.map((button) => (
        <Button key={button.label} {...button} />
      ))}
    </View>
  );
}

/**
 * `outlined` changes only the background, so the border keeps both kinds the same size.
 * `flexShrink` lets a long label wrap beside the spinner, and the button grows beyond its 44
 * points.
 */
const styles = StyleSheet.create({
  band: { alignItems: "center", gap: 12, paddingTop: 16, backgroundColor: "$lightGray" },
  button: {
    width: 206,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: "$vimoAppColor",
    borderRadius: 22,
    backgroundColor: "$vimoAppColor",
  },
  outlined: { backgroundColor: "$white" },
  disabled: { borderColor: "#767676", backgroundColor: "#767676" },
  label: { flexShrink: 1, color: "$white", fontWeight: "600", lineHeight: 20, textAlign: "center" },
  outlinedLabel: { color: "$vimoAppColor" },
});
