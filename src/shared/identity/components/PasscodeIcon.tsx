// The icons of the PIN screens.
import { View } from "react-native";
import Svg, { Path } from "react-native-svg";

/**
 * Outlines in a box of 32 by 32 units, which must match the `viewBox` below. They are stroked, not
 * filled.
 */
const drawings = {
  backspace: "M11.5 6H27a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H11.5L3 16zM15 12l8 8M23 12l-8 8",
  face:
    "M4 10V7a3 3 0 0 1 3-3h3M22 4h3a3 3 0 0 1 3 3v3M28 22v3a3 3 0 0 1-3 3h-3M10 28H7a3 3 0 0 1-3-3v-3" +
    "M12 12v2M20 12v2M11 18.5a6 6 0 0 0 10 0",
  finger:
    "M9 5.9a14 14 0 0 1 14 0M5.9 15.3a10.5 10.5 0 0 1 20.2 0M10.2 25c-1-2.5-1.2-4.5-1.2-7a7 7 0 0 1 14 0c0 2 .2 3.5.8 5" +
    "M14 27.5c-1.3-3-1.5-6-1.5-9.5a3.5 3.5 0 0 1 7 0c0 3 .5 6 1.8 8.5M16 18c0 4 .6 7.5 2 10.5",
};

/**
 * Derived from the drawings, so a new entry there is a valid name at once.
 */
export type PasscodeIconName = keyof typeof drawings;

/**
 * Hidden from screen readers, so a button that shows just an icon needs its own label. The stroke
 * scales as well: at size 24 it's 1.8 × 24 / 32 = 1.35 wide.
 */
export function PasscodeIcon({ name, size }: { name: PasscodeIconName; size: number }) {
  return (
    <View aria-hidden>
      <Svg width={size} height={size} viewBox="0 0 32 32">
        <Path
          d={drawings[name]}
          fill="none"
          stroke="#ffffff"
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
