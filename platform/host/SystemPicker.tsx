// The system's own view for choosing one of several items: on Android a field that opens a list, on iOS a wheel.
import { Picker } from "@react-native-picker/picker";
import type { TextStyle } from "react-native";
import { os } from "../device/os";
import type { SelectItem } from "../dialogs/Select";

export interface SystemPickerProps {
  items: readonly SelectItem[];
  value?: string;
  disabled?: boolean;
  /** Screen readers say it in place of the chosen item. */
  label?: string;
  style?: TextStyle;
  onChange(value: string): void;
}

export function SystemPicker({ items, value, disabled, label, style, onChange }: SystemPickerProps) {
  // Android reports the item that is chosen already, too.
  const change = (next: string) => {
    if (next !== value) onChange(next);
  };
  return (
    <Picker
      selectedValue={value}
      enabled={!disabled}
      accessibilityLabel={label}
      // As many as an item needs. On a wheel each item would be as high.
      numberOfLines={os() === "android" ? 10 : 1}
      onValueChange={change}
      style={style}
    >
      {items.map((item) => (
        <Picker.Item key={item.value} {...item} />
      ))}
    </Picker>
  );
}
