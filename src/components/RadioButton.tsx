import { type StyleProp, View, type ViewStyle } from "react-native";

interface RadioButtonProps {
  checked?: boolean;
  /** The diameter, in points. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

const circle = (size: number) =>
  ({ width: size, height: size, borderRadius: size / 2, alignItems: "center", justifyContent: "center" }) as const;

const outline = { borderWidth: 1, borderColor: "#999" };
const blue = { backgroundColor: "#494cf4" };
const white = { backgroundColor: "#fff" };

/** Only the mark. The view around it takes the presses, and tells screen readers whether it's checked. */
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
