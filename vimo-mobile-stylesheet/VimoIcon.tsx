// Draws an icon by its key, such as "functional/close". Renders nothing for an unknown key, since keys also come from
// the configuration.
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";
import { iconPaths } from "./inner/iconPaths.generated";
import { VimoTheme } from "./VimoTheme";

export type IconKey = keyof typeof iconPaths;

export interface VimoIconProps {
  iconKey?: IconKey | (string & {}) | null;
  /** A number of points, a part of the parent ("50%"), or a multiple of 16 points ("1.5rem"). */
  width?: number | string | null;
  height?: number | string | null;
  /** Only used for interface symbols. Services and illustrations have fixed colours. */
  color?: string | null;
  style?: StyleProp<ViewStyle>;
}

const drawings = new Map<string, readonly [path: string, scale: number]>(Object.entries(iconPaths));

const length = (value: number | string | null | undefined) => {
  if (typeof value === "string" && value.includes("rem")) return Number.parseFloat(value) * 16;
  return value ?? 16;
};

/** Returns the SVG transform that centres a path of 24 by 24 on `middle` and enlarges it by `scale`. */
const around = (middle: number, scale: number) =>
  `translate(${middle - 12 * scale} ${middle - 12 * scale}) scale(${scale})`;

/**
 * The backgrounds of service icons and illustrations, each with the colour, the centre and the size of the icon on it.
 */
const backgrounds = new Map([
  [
    "policyservice",
    { fill: "#494df4", middle: 12, size: 0.6, background: <Circle cx={12} cy={12} r={12} fill="#ededfe" /> },
  ],
  [
    "healthservice",
    { fill: "#00838f", middle: 12, size: 0.6, background: <Circle cx={12} cy={12} r={12} fill="#e0f3f4" /> },
  ],
  [
    "illustration",
    {
      fill: "#494df4",
      middle: 11.5,
      size: 0.5,
      background: (
        <>
          <Circle cx={18} cy={18} r={5.5} fill="#a5d8bf" />
          <Circle cx={11.5} cy={11.5} r={11} fill="#ededfe" />
        </>
      ),
    },
  ],
]);

export const VimoIcon = memo(function VimoIcon({ iconKey, width, height, color, style }: VimoIconProps) {
  const drawing = drawings.get(iconKey ?? "");
  if (!iconKey || !drawing) return null;
  const [path, scale] = drawing;
  const own = backgrounds.get(iconKey.slice(0, iconKey.indexOf("/")));
  const { fill, middle, size, background } = own ?? { fill: color || VimoTheme.icon.blue, middle: 12, size: 1 };
  return (
    <View style={style} aria-hidden>
      <Svg width={length(width)} height={length(height)} viewBox="0 0 24 24">
        {background}
        <Path d={path} fill={fill} transform={around(middle, size * scale)} />
      </Svg>
    </View>
  );
});
