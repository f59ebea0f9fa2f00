import { Pressable } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { IconsSelector } from "./IconsSelector";

interface CheckboxProps {
  /** For screen readers. The visible text is beside the box. */
  label: string;
  isChecked?: boolean;
  /** Called with the new value. The box only changes when the new value comes back as `isChecked`. */
  onChange?: (isChecked: boolean) => void;
}

export function Checkbox({ label, isChecked = false, onChange }: CheckboxProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={label}
      hitSlop={13}
      onPress={() => onChange?.(!isChecked)}
      style={[styles.box, isChecked && styles.checked]}
    >
      {isChecked && <IconsSelector set="Feather" name="check" style={styles.tick} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 18,
    height: 18,
    marginLeft: 8,
    marginRight: 24,
    borderWidth: 1,
    borderColor: "#999",
    alignItems: "center",
    justifyContent: "center",
  },
  checked: { borderColor: "#494df4", backgroundColor: "#494df4" },
  tick: { color: "#fff", fontSize: 16 },
});
