// The coloured band at the top of a page, with room for the page's title and buttons. It consists of several views.
// Only the first one takes up space, and the others reach over the content below, so the parent must not clip them.
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { os, windowSize } from "@/platform/device/os";
import { dropShadow } from "@/platform/media/dropShadow";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { type Band, CURVE_UNIT, GradientBand, lowerEdgePath } from "./gradientBand";

interface VimoHeaderProps {
  children?: ReactNode;
  /** Makes the lower edge curved instead of straight. */
  curve?: boolean;
  showBackground?: boolean;
  /** Moves the whole header down. A negative value moves it up, so that only its lower part is visible. */
  offset?: number;
}

function measure(curve: boolean) {
  const content = 144 + getStatusBarHeight();
  return { content, height: curve ? content + CURVE_UNIT : content, windowWidth: windowSize().width };
}

function bandOf(curve: boolean, windowWidth: number, height: number): Band {
  const width = Math.max(10 * CURVE_UNIT, Math.round(windowWidth));
  const top = `L0 0L${width} 0L${width} ${height}Z`;
  return {
    path: curve ? `${lowerEdgePath(width, height, 7)}L0 ${height - 3 * CURVE_UNIT}${top}` : `M0 ${height}${top}`,
    corner: { x: width, y: height },
    endY: 0.15 * height,
    stops: [
      [0, "#9fbeaf"],
      [1, "#494df4"],
    ],
  };
}

export function VimoHeader({ children, curve = true, showBackground = true, offset = 0 }: VimoHeaderProps) {
  // The header keeps its first size, even if the phone is rotated.
  const [{ content, height, windowWidth }] = useState(() => measure(curve));
  const [band, setBand] = useState<Band>();
  const draw = () => setBand((known) => known ?? bandOf(curve, windowWidth, height));
  return (
    <>
      <View style={{ width: "100%", height: (curve ? height - 3 * CURVE_UNIT : content) + offset }} onLayout={draw} />
      {showBackground && !band && <View style={[styles.plain, { top: offset, height: height - CURVE_UNIT }]} />}
      {showBackground && band && (
        <View
          pointerEvents="none"
          aria-hidden
          style={[styles.band, { top: offset - 1, width: windowWidth + 2, height: height + 2 }]}
        >
          {viewsOf(curve, windowWidth, height).map((view) => (
            <GradientBand
              key={view.width}
              band={band}
              view={view}
              size={{ width: view.width + 2, height: view.height + 2 }}
            />
          ))}
        </View>
      )}
      <View
        pointerEvents="box-none"
        style={[styles.content, { top: offset, height: content, paddingTop: Math.max(0, -offset) }]}
      >
        {children}
      </View>
    </>
  );
}

/** Android: draws the curve at the left as a separate, narrow view. The wide one then covers less of the page below. */
function viewsOf(curve: boolean, width: number, height: number) {
  if (!curve || os() === "ios") return [{ width, height }];
  return [
    { width, height: height - 0.875 * CURVE_UNIT },
    { width: CURVE_UNIT, height },
  ];
}

const styles = StyleSheet.create({
  plain: { position: "absolute", width: "100%", backgroundColor: "#494df4", opacity: 0.9 },
  band: { position: "absolute", left: -1, zIndex: 10, ...dropShadow({ x: 3, y: 3, radius: 3, opacity: 0.25 }) },
  content: { position: "absolute", zIndex: 30, left: 32, right: 32 },
});
