// A section of the home screen on a curved background, which grows with the section.
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { windowSize } from "@/platform/device/os";
import { dropShadow } from "@/platform/media/dropShadow";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { type Band, CURVE_UNIT, GradientBand, lowerEdgePath } from "./gradientBand";

function bandOf(width: number, height: number): Band {
  const top = 2 * CURVE_UNIT;
  const right = width - 2 * CURVE_UNIT;
  return {
    path: [
      lowerEdgePath(width, height, 20),
      `L0 ${3 * CURVE_UNIT}`,
      `C0 ${3 * CURVE_UNIT} ${0.4 * CURVE_UNIT} ${top} ${2 * CURVE_UNIT} ${top}`,
      `C${3.6 * CURVE_UNIT} ${top} ${right} ${top} ${right} ${top}`,
      `C${right} ${top} ${width + 7} ${top} ${width} 0`,
      `L${width} ${3 * CURVE_UNIT}Z`,
    ].join(""),
    corner: { x: width, y: height },
    endY: 0,
    stops: [
      [0, "#a5d8bf"],
      [0.25, "#abd5c9"],
      [0.4, "#a1c4d0"],
      [1, "#8b9de5"],
    ],
  };
}

export function CurveContainer({ children }: { children?: ReactNode }) {
  const [size, setSize] = useState<{ windowWidth: number; height: number }>();
  return (
    <View style={[styles.container, !size && styles.plain]}>
      {size && (
        <View
          pointerEvents="none"
          aria-hidden
          style={[styles.band, { width: size.windowWidth + 2, height: size.height }]}
        >
          <GradientBand
            // Exactly as wide as the window, since a wider drawing would be scaled down. In a tall section, the white
            // title would then be above the drawing, on a white background.
            band={bandOf(size.windowWidth, size.height)}
            view={{ width: size.windowWidth, height: size.height }}
            size={{ width: size.windowWidth + 2, height: size.height }}
          />
        </View>
      )}
      <View
        onLayout={({ nativeEvent }) =>
          setSize({ windowWidth: windowSize().width, height: nativeEvent.layout.height + 4 * CURVE_UNIT })
        }
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingTop: 24, paddingBottom: CURVE_UNIT },
  plain: { backgroundColor: "#8b9de5" },
  band: {
    position: "absolute",
    left: -1,
    top: -2 * CURVE_UNIT,
    ...dropShadow({ x: 3, y: -3, radius: 3, opacity: 0.25 }),
  },
});
