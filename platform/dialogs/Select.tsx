// A field with the chosen item, which opens the system's picker: a list on Android, a wheel on iOS. The wheel reports
// each item at which it stops, and the customer can only close it with its button.
import { type ReactNode, useEffect, useRef } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { recordScreenReaderFocus } from "../accessibility/screenReaderFocus";
import { os } from "../device/os";
import { colours, fonts } from "../host/dialogStyles";
import { showPanel } from "../host/panels";
import { SystemPicker } from "../host/SystemPicker";
import { WheelPanel } from "../host/WheelPanel";

export interface SelectItem {
  label: string;
  value: string;
}

export interface SelectStyle {
  /** The style of the whole field, which can be pressed everywhere. */
  frame?: StyleProp<ViewStyle>;
  inputIOS?: StyleProp<TextStyle>;
  inputAndroid?: StyleProp<TextStyle>;
  iconContainer?: StyleProp<ViewStyle>;
}

export interface SelectProps {
  items: readonly SelectItem[];
  /** If it's none of the items, the field shows the placeholder or, without one, the first item. */
  value?: string | null;
  /** An extra item before the others, with the value "". */
  placeholder?: string;
  disabled?: boolean;
  /** The field's name. Screen readers announce it before the chosen item. */
  "aria-label"?: string;
  style?: SelectStyle;
  /** The maximum font scale of the chosen item. */
  maxFontSizeMultiplier?: number;
  icon?: ReactNode;
  onChange?(value: string): void;
  /** iOS only. */
  onDone?(): void;
  /** The label of the button that closes the wheel. */
  doneText: string;
}

export function Select(props: SelectProps) {
  const { items, value, placeholder, disabled = false, "aria-label": label, style, icon, doneText } = props;
  const choices = placeholder === undefined ? items : [{ label: placeholder, value: "" }, ...items];
  const chosen = choices.find((choice) => choice.value === value) ?? choices[0];
  const spoken = label && [label, chosen?.label].join(", ");
  const isIos = os() === "ios";

  // The wheel stays open when the field renders again. So it must call the latest `onChange` and `onDone`.
  const latest = useRef(props);
  latest.current = props;
  const closeWheel = useRef<() => void>(undefined);
  useEffect(() => () => closeWheel.current?.(), []);

  const change = (next: string) => latest.current.onChange?.(next);
  const done = () => {
    closeWheel.current?.();
    latest.current.onDone?.();
  };
  const openWheel = (event?: GestureResponderEvent) => {
    if (event) recordScreenReaderFocus(event.currentTarget);
    closeWheel.current = showPanel(
      <WheelPanel
        items={choices}
        value={chosen?.value}
        label={label}
        doneText={doneText}
        onChange={change}
        onDone={done}
      />,
    );
  };

  const frame = [styles.field, style?.frame, disabled && styles.disabled];
  const isPlaceholder = placeholder !== undefined && chosen?.value === "";
  const field = (
    <>
      <ScaledText
        // Android: screen readers read the chosen item from `SystemPicker`.
        aria-hidden={!isIos}
        maxFontSizeMultiplier={props.maxFontSizeMultiplier}
        style={[
          fonts.regular,
          styles.text,
          isIos ? style?.inputIOS : style?.inputAndroid,
          isPlaceholder && styles.placeholder,
        ]}
      >
        {chosen?.label}
      </ScaledText>
      <View style={style?.iconContainer}>{icon}</View>
    </>
  );
  if (isIos)
    return (
      <Pressable role="button" aria-label={spoken} disabled={disabled} onPress={openWheel} style={frame}>
        {field}
      </Pressable>
    );
  return (
    <View style={frame}>
      {field}
      <SystemPicker
        items={choices}
        value={chosen?.value}
        disabled={disabled}
        label={spoken}
        onChange={change}
        style={styles.invisible}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: "row", alignItems: "center", gap: 8 },
  text: { flex: 1, fontSize: 16, lineHeight: 20 },
  placeholder: { color: colours.softText },
  disabled: { opacity: 0.5 },
  // Screen readers and switch devices ignore views with opacity 0.
  invisible: { ...StyleSheet.absoluteFill, opacity: 0.01 },
});
