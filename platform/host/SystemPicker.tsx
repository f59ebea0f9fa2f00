// The system's view for choosing one of several items: a field that opens a list on Android, a wheel on iOS.
import { Picker } from "@react-native-picker/picker";
import type { TextStyle } from "react-native";
import { os } from "../device/os";
import type { SelectItem } from "../dialogs/Select";

export interface SystemPickerProps {
  items: readonly SelectItem[];
  value?: string;
  disabled?: boolean;
  /** Screen readers announce it instead of the chosen item. */
  label?: string;
  style?: TextStyle;
  onChange(value: string): void;
}

export function SystemPicker({ items, value, disabled, label, style, onChange }: SystemPickerProps) {
  // Android also reports the item that was already chosen.
  const change = (next: string) => {
    if (next !== value) onChange(next);
  };
  return (
    <Picker
      selectedValue={value}
      enabled={!disabled}
      accessibilityLabel={label}
      // Android: allows long items up to ten lines. On iOS, each row of the wheel would be as high as ten lines.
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
