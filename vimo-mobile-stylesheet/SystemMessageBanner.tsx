/*
 * Draws a coloured bar with an icon, a message and a cross, and passes the same message as plain
 * text to the `LiveRegion` around it. It has no timer and doesn't hide itself: the cross only
 * calls `dismissOnPress`, and the parent has to stop rendering the banner.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { LiveRegion } from "@/platform/accessibility/LiveRegion";
import { accessibleLabel } from "./inner/accessibleLabel";
import { CappedText } from "./inner/CappedText";
import { PlainTouchable } from "./inner/PlainTouchable";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoTheme } from "./VimoTheme";

interface SystemMessageBannerProps {
  title?: string;
  /**
   * If it's empty, its element is left out, and so is the gap above it.
   */
  description?: string;
  iconKey?: VimoIconProps["iconKey"];
  /**
   * The cross measures 20 points; the hit slop of 12 on each side extends its press area to 44.
   */
  dismissOnPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A message from the app itself, shown over any screen. */
export const SystemMessageBanner = memo(function SystemMessageBanner(props: SystemMessageBannerProps) {
  const { title, description, iconKey = "functional/notification-important", dismissOnPress, style } = props;
  // Empty parts are dropped before joining. The title "Offline" alone is passed as it is, without
  // a line break at its end.
  return (
    <LiveRegion says={[title, description].filter(Boolean).join("\n")} style={[styles.banner, style]}>
      <VimoIcon iconKey={iconKey} width={24} height={24} color={VimoTheme.white} />
      <View style={styles.texts}>
        <CappedText name="Title_L/LooseContent/Left/White">{title}</CappedText>
        {description ? <CappedText name="BodyTextS/short-paragraph-15em/Left/White">{description}</CappedText> : null}
      </View>
      <PlainTouchable
        testID={VimoTestId.BUTTON_DISMISS}
        aria-label={accessibleLabel("UI_SPOKEN_CLOSE")}
        onPress={dismissOnPress}
        hitSlop={12}
      >
        <VimoIcon iconKey="functional/close" width={20} height={20} color={VimoTheme.white} />
      </PlainTouchable>
    </LiveRegion>
  );
});

/**
 * `texts` takes the width between icon and cross, so long messages wrap and the cross stays at the
 * end.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: VimoTheme.Palette.primary[600],
    boxShadow: "0 4px 16px rgba(0, 0, 0, 0.25)",
  },
  texts: { flex: 1, gap: 2 },
});
