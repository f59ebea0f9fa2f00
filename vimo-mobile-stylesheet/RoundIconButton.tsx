/*
 * Draws a round button with an icon and, across its top edge, an optional badge. The badge sits in
 * an absolutely positioned row, so it doesn't affect the button's size. `styles` and `places` are
 * declared below the component, which works because it reads them only when it renders. `places`
 * reads `styles` at once, so it has to stay after it.
 */
import { memo } from "react";
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Badge } from "./Badge";
import { PlainTouchable } from "./inner/PlainTouchable";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoTheme } from "./VimoTheme";

interface RoundIconButtonProps {
  iconKey?: VimoIconProps["iconKey"];
  /**
   * Also the end of the test id, even if no badge is drawn.
   */
  badgeTitle?: string;
  /** The badge is only shown if this is set. */
  badgeBackgroundColor?: ColorValue;
  /**
   * Accepts any string. A missing value means "center", and an unknown one is treated as "right".
   */
  badgePosition?: "left" | "center" | "right" | (string & {});
  /** The button's purpose, for screen readers. By default, it's the badge's text. */
  "aria-label"?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Called without the press event.
   */
  onPress?: () => void;
}

export const RoundIconButton = memo(function RoundIconButton(props: RoundIconButtonProps) {
  const { iconKey, badgeTitle, badgeBackgroundColor, badgePosition = "center", style, onPress } = props;
  // "right" isn't in the map and gets its style from the fallback. The result is the very object
  // from `styles`, so the comparison with `styles.center` below works by identity. A copy or a
  // merged style would break it.
  const place = places.get(badgePosition) ?? styles.right;
  return (
    <PlainTouchable
      testID={`${VimoTestId.BUTTON_GOTO}-${badgeTitle}`}
      aria-label={props["aria-label"] ?? badgeTitle}
      onPress={() => onPress?.()}
      style={style}
    >
      <View style={styles.circle}>
        <VimoIcon iconKey={iconKey} width={32} height={32} />
      </View>
      {badgeTitle && badgeBackgroundColor ? (
        <View style={[styles.badgeRow, place]}>
          <Badge
            title={badgeTitle}
            backgroundColor={badgeBackgroundColor}
            style={place === styles.center && styles.wide}
          />
        </View>
      ) : null}
    </PlainTouchable>
  );
});

/** How far a badge may extend beyond the circle, in points. Its text is often wider than the circle. */
const OVERHANG = -48;

/**
 * A negative inset widens the badge's row. If the button is as wide as the circle, the row
 * measures 48 + 48 = 96 points at the sides and 48 + 48 + 48 = 144 in the center.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: "center",
    justifyContent: "center",
    width: 48,
    height: 48,
    borderRadius: 120,
    backgroundColor: VimoTheme.color.white,
    boxShadow: "0 4px 16px rgba(0, 0, 0, 0.25)",
  },
  badgeRow: { position: "absolute", top: -9, zIndex: 99 },
  left: { left: 0, right: OVERHANG, alignItems: "flex-start" },
  center: { left: OVERHANG, right: OVERHANG, alignItems: "center" },
  right: { left: OVERHANG, right: 0, alignItems: "flex-end" },
  wide: { minWidth: 48 },
});

const places = new Map<string, ViewStyle>([
  ["left", styles.left],
  ["center", styles.center],
]);
