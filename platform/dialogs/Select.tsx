// A field with the chosen item, and the system's way to choose another: Android's list, or the wheel of iOS, which
// reports while it turns and closes with its button only.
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
import { colours, fonts } from "../host/look";
import { showPanel } from "../host/panels";
import { SystemPicker } from "../host/SystemPicker";
import { WheelPanel } from "../host/WheelPanel";

export interface SelectItem {
  label: string;
  value: string;
}

export interface SelectStyle {
  /** The field as a whole, all of which is pressed. */
  frame?: StyleProp<ViewStyle>;
  inputIOS?: StyleProp<TextStyle>;
  inputAndroid?: StyleProp<TextStyle>;
  iconContainer?: StyleProp<ViewStyle>;
}

export interface SelectProps {
  items: readonly SelectItem[];
  /** While it is none of the items, the first one shows, as in the system's own pickers. */
  value?: string | null;
  /** An item of its own, ahead of the others. Its value is "". */
  placeholder?: string;
  disabled?: boolean;
  /** What is chosen here. Screen readers say it ahead of the chosen item. */
  "aria-label"?: string;
  style?: SelectStyle;
  /** How far the system's font size enlarges the chosen item. */
  maxFontSizeMultiplier?: number;
  icon?: ReactNode;
  onChange?(value: string): void;
  /** On iOS only. */
  onDone?(): void;
  /** The caption of the button that closes the wheel. */
  doneText: string;
}

export function Select(props: SelectProps) {
  const { items, value, placeholder, disabled = false, "aria-label": label, style, icon, doneText } = props;
  const choices = placeholder === undefined ? items : [{ label: placeholder, value: "" }, ...items];
  const chosen = choices.find((choice) => choice.value === value) ?? choices[0];
  const spoken = label && [label, chosen?.label].join(", ");
  const isIos = os() === "ios";

  // The wheel stays open while the field is drawn anew.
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
        // On Android the system's picker says it.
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
  // At 0, screen readers and switches would pass it by.
  invisible: { ...StyleSheet.absoluteFill, opacity: 0.01 },
});
