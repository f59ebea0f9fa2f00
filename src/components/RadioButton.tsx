import { type StyleProp, View, type ViewStyle } from "react-native";

interface RadioButtonProps {
  checked?: boolean;
  /** Its diameter. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

const circle = (size: number) =>
  ({ width: size, height: size, borderRadius: size / 2, alignItems: "center", justifyContent: "center" }) as const;

const outline = { borderWidth: 1, borderColor: "#999" };
const blue = { backgroundColor: "#494cf4" };
const white = { backgroundColor: "#fff" };

/** The mark alone. What is pressed stands around it, and tells screen readers whether it is checked. */
export function RadioButton({ checked = false, size = 24, style }: RadioButtonProps) {
  return (
    <View style={[circle(size), checked ? blue : outline, style]}>
      {checked && (
        <View style={[circle(size - 6), white]}>
          <View style={[circle(size / 2), blue]} />
        </View>
      )}
    </View>
  );
}
