/*
 * Draws a half-transparent pressable strip with a title, a subtitle and an arrow. Each text is
 * replaced by its own grey bars while it is missing, so one can appear before the other. The strip
 * as a whole counts as loading only while both are missing.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CappedText } from "./inner/CappedText";
import { PlainTouchable } from "./inner/PlainTouchable";
import { LoadingSkeleton } from "./LoadingSkeleton";
import { VimoIcon } from "./VimoIcon";
import { VimoSpace } from "./VimoSpace";
import { VimoTestId } from "./VimoTestId";
import { VimoTheme } from "./VimoTheme";

interface BannerOverlayProps {
  title?: string;
  subtitle?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The strip over a banner, with its title and subtitle. Grey bars replace a text that is still loading. */
export const BannerOverlay = memo(function BannerOverlay({ title, subtitle, onPress, style }: BannerOverlayProps) {
  // An empty string counts as missing. With a title but no subtitle this is false: the title shows
  // above two bars, and screen readers and keyboards can already reach the strip.
  const isLoading = !title && !subtitle;
  return (
    <PlainTouchable
      testID={`${VimoTestId.BUTTON_GOTO}-banner`}
      aria-hidden={isLoading}
      focusable={!isLoading}
      onPress={onPress}
      style={[styles.strip, style]}
    >
      {title ? (
        <CappedText name="Remarks_Error/Loose/Left/White" wrapperStyle={VimoSpace.mb4}>
          {title}
        </CappedText>
      ) : (
        <LoadingSkeleton greyNumber="400" width={100} height={8} />
      )}
      {subtitle ? (
        <View style={styles.subtitle}>
          <CappedText name="Title_L/ComplexContent/Left/White" wrapperStyle={styles.text}>
            {subtitle}
          </CappedText>
          <VimoIcon iconKey="functional/arrow-right" color={VimoTheme.white} style={styles.arrow} />
        </View>
      ) : (
        <View style={styles.bars}>
          <LoadingSkeleton greyNumber="400" width="100%" height={12} />
          <LoadingSkeleton greyNumber="400" width="100%" height={12} />
        </View>
      )}
    </PlainTouchable>
  );
});

/**
 * `text` takes the free width, which keeps the arrow at the right edge and makes a long subtitle
 * wrap. The two bars of a missing subtitle take 12 + 8 + 12 = 32 in height, below a margin of 12.
 */
const styles = StyleSheet.create({
  strip: { width: "100%", paddingVertical: 16, paddingHorizontal: 12, backgroundColor: "rgba(51, 51, 51, 0.5)" },
  subtitle: { flexDirection: "row", justifyContent: "space-between" },
  text: { flex: 1 },
  arrow: { marginTop: 2 },
  bars: { marginTop: 12, gap: 8 },
});
