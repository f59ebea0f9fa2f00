/*
 * Draws a centred column of buttons in a band that keeps clear of the bottom of the screen. The
 * parent decides through `isEnabled` whether a button can be pressed, and gets the whole button
 * back in `onPress`, so no state is kept here. The band's bottom padding is the larger of the safe
 * area's inset and 16: an inset of 34 gives 34, and an inset of 0 gives 16.
 */
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import type { ShownButton } from "../disclaimerProps";

interface DisclaimerButtonsProps {
  buttons: readonly ShownButton[];
  isEnabled(button: ShownButton): boolean;
  onPress(button: ShownButton): void;
}

export function DisclaimerButtons({ buttons, isEnabled, onPress }: DisclaimerButtonsProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingBottom: Math.max(bottom, 16) }]}>
      {buttons.map((button) => {
        // The label is also the React key, so the labels within one disclaimer have to differ.
        const { label, actionType } = button;
        const isOutlined = actionType === "pdf";
        // The disabled style comes last in the button's list, so its grey fill wins over the white
        // one of an outlined button. The label then stays white, as the coloured one would be hard
        // to read on grey.
        const isDisabled = !isEnabled(button);
        return (
          <JovTouchableOpacity
            key={label}
            gaEnabled
            gaText={label}
            disabled={isDisabled}
            onPress={() => onPress(button)}
            style={[styles.button, isOutlined && styles.outlined, isDisabled && styles.disabled]}
          >
            <JovText style={[styles.label, isOutlined && !isDisabled && styles.outlinedLabel]}>
              {label.toUpperCase()}
            </JovText>
          </JovTouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: "center", gap: 12, paddingTop: 16, backgroundColor: "$lightGray" },
  button: {
    width: 206,
    minHeight: 44,
    justifyContent: "center",
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: "$vimoAppColor",
    borderRadius: 22,
    backgroundColor: "$vimoAppColor",
  },
  outlined: { backgroundColor: "$white" },
  disabled: { borderColor: "#767676", backgroundColor: "#767676" },
  label: { color: "$white", fontWeight: "600", lineHeight: 20, textAlign: "center" },
  outlinedLabel: { color: "$vimoAppColor" },
});
