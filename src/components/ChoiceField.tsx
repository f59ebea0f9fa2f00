// A framed field that opens the system's picker. iOS: the wheel reports every item that it passes, so the choice only
// counts when the customer closes the wheel.
import { useState } from "react";
import { Image, type StyleProp, type ViewStyle } from "react-native";
import { t } from "@/framework/texts";
import { os } from "@/platform/device/os";
import { Select, type SelectProps, type SelectStyle } from "@/platform/dialogs/Select";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { img } from "@/vimo-mobile-stylesheet/img";

export interface ChoiceFieldProps extends Pick<SelectProps, "items" | "placeholder" | "disabled"> {
  value: string;
  onChoose(value: string): void;
  /** The name of the field, for screen readers. */
  "aria-label": string;
  pickerStyle?: SelectStyle;
  /** Replaces the default style of the frame. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function ChoiceField({ value, onChoose, pickerStyle, containerStyle, ...rest }: ChoiceFieldProps) {
  const [wheelValue, setWheelValue] = useState<string>();
  const done = () => {
    setWheelValue(undefined);
    onChoose(wheelValue ?? value);
  };
  return (
    <Select
      {...rest}
      value={wheelValue ?? value}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      doneText={t("UI_CONFIRM")}
      icon={<Image source={img("arrow-down-dark")} style={styles.arrow} accessible={false} />}
      style={{
        frame: containerStyle ?? styles.frame,
        inputIOS: styles.text,
        inputAndroid: styles.text,
        ...pickerStyle,
      }}
      onChange={os() === "android" ? onChoose : setWheelValue}
      onDone={done}
    />
  );
}

const styles = StyleSheet.create({
  frame: {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: "#cccccc",
    backgroundColor: "#ffffff",
    paddingVertical: 12,
    paddingHorizontal: 15,
  },
  text: { fontSize: 16, color: "#333333" },
  arrow: { width: 24, height: 24 },
});
