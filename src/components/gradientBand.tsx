// The app's curved shapes: a band across the window, filled with a gradient from its lower right corner.
import { useId } from "react";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";

/** The base length of all curves, in points. */
export const CURVE_UNIT = 37.5;
const at = (...points: number[]) => points.join(" ");

/** Returns the SVG path of the lower edge, from right to left. It curves up at the right and down at the left. */
export function lowerEdgePath(width: number, height: number, bulge: number): string {
  const flat = height - CURVE_UNIT;
  const left = 2 * CURVE_UNIT;
  const right = width - 2 * CURVE_UNIT;
  return [
    `M${at(width, height - 3 * CURVE_UNIT)}`,
    `C${at(width + bulge, flat, right, flat, right, flat)}`,
    `C${at(right, flat, 3.6 * CURVE_UNIT, flat, left, flat)}`,
    `C${at(0.4 * CURVE_UNIT, flat, 0, height, 0, height)}`,
  ].join("");
}

export interface Band {
  path: string;
  /** The lower right corner, where the gradient starts. It ends at the left edge, at the height `endY`. */
  corner: { x: number; y: number };
  endY: number;
  stops: readonly (readonly [offset: number, color: string])[];
}

interface Props {
  band: Band;
  /** The visible part of the drawing. */
  view: { width: number; height: number };
  size: { width: number; height: number };
}

export function GradientBand({ band, view, size }: Props) {
  const id = useId();
  return (
    <Svg
      {...size}
      viewBox={`0 0 ${view.width} ${view.height}`}
      preserveAspectRatio="xMidYMid"
      style={{ position: "absolute", top: 0, left: 0 }}
    >
      <Defs>
        <LinearGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          x1={band.corner.x}
          y1={band.corner.y}
          x2={0}
          y2={band.endY}
        >
          {band.stops.map(([offset, color]) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d={band.path} fill={`url(#${id})`} fillRule="evenodd" />
    </Svg>
  );
}
