import { useState } from "react";
import { Image, type StyleProp, type ViewStyle } from "react-native";
import { t } from "@/framework/texts";
import { os } from "@/platform/os";
import { Select, type SelectItem, type SelectStyle } from "@/platform/Select";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { img } from "@/vimo-mobile-stylesheet/img";

export interface VimoDropdownProps {
  itemList: readonly SelectItem[];
  /** Shows until the customer chooses, and is reported in place of an empty choice. */
  defaultValue: string;
  /** On Android called with each choice, on iOS when the customer is done. */
  callBack: (value: string) => void;
  /** What is chosen here, for screen readers. */
  "aria-label": string;
  pickerStyle?: SelectStyle;
  /** Replaces the frame's own style. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function VimoDropdown(props: VimoDropdownProps) {
  const { itemList, defaultValue, callBack, pickerStyle, containerStyle } = props;
  const [chosen, setChosen] = useState<string>();
  const change = (value: string) => {
    setChosen(value);
    if (os() === "android") callBack(value || defaultValue);
  };
  return (
    <Select
      items={itemList}
      value={chosen ?? defaultValue}
      aria-label={props["aria-label"]}
      doneText={t("UI_CONFIRM")}
      icon={<Image source={img("arrow-down-dark")} style={styles.arrow} accessible={false} />}
      style={{
        frame: containerStyle ?? styles.frame,
        inputIOS: styles.text,
        inputAndroid: styles.text,
        ...pickerStyle,
      }}
      onChange={change}
      onDone={() => callBack(chosen || defaultValue)}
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
