// The band across the top of a page, with room for the page's own title and buttons. It gives three siblings:
// only the first takes room, the others hang over what follows. So nothing around them may clip.
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { os, windowSize } from "@/platform/device/os";
import { dropShadow } from "@/platform/media/dropShadow";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { type Band, GradientBand, lowerEdge, UNIT } from "./gradientBand";

interface VimoHeaderProps {
  children?: ReactNode;
  /** The lower edge; straight otherwise. */
  curve?: boolean;
  showBackground?: boolean;
  /** Shifts the whole header. A negative one lifts it, so that only its lower part shows. */
  offset?: number;
}

function measure(curve: boolean) {
  const content = 144 + getStatusBarHeight();
  return { content, height: curve ? content + UNIT : content, windowWidth: windowSize().width };
}

function bandOf(curve: boolean, windowWidth: number, height: number): Band {
  const width = Math.max(10 * UNIT, Math.round(windowWidth));
  const top = `L0 0L${width} 0L${width} ${height}Z`;
  return {
    path: curve ? `${lowerEdge(width, height, 7)}L0 ${height - 3 * UNIT}${top}` : `M0 ${height}${top}`,
    corner: { x: width, y: height },
    endY: 0.15 * height,
    stops: [
      [0, "#9fbeaf"],
      [1, "#494df4"],
    ],
  };
}

export function VimoHeader({ children, curve = true, showBackground = true, offset = 0 }: VimoHeaderProps) {
  // A header keeps its first measures: turning the phone changes nothing.
  const [{ content, height, windowWidth }] = useState(() => measure(curve));
  const [band, setBand] = useState<Band>();
  const draw = () => setBand((known) => known ?? bandOf(curve, windowWidth, height));
  return (
    <>
      <View style={{ width: "100%", height: (curve ? height - 3 * UNIT : content) + offset }} onLayout={draw} />
      {showBackground && !band && <View style={[styles.plain, { top: offset, height: height - UNIT }]} />}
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

/** Android draws the sweep at the left apart, so that the band covers less of the page below it. */
function viewsOf(curve: boolean, width: number, height: number) {
  if (!curve || os() === "ios") return [{ width, height }];
  return [
    { width, height: height - 0.875 * UNIT },
    { width: UNIT, height },
  ];
}

const styles = StyleSheet.create({
  plain: { position: "absolute", width: "100%", backgroundColor: "#494df4", opacity: 0.9 },
  band: { position: "absolute", left: -1, zIndex: 10, ...dropShadow({ x: 3, y: 3, radius: 3, opacity: 0.25 }) },
  content: { position: "absolute", zIndex: 30, left: 32, right: 32 },
});
