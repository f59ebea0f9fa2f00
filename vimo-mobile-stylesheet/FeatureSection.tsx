import { chunk } from "es-toolkit/array/chunk";
import { clamp } from "es-toolkit/math/clamp";
import { range } from "es-toolkit/math/range";
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { fontScale } from "@/platform/device/os";
import { maxFontSizeMultiplier } from "./app/StyleSheet";
import { FeatureButton, type FeatureButtonProps } from "./FeatureButton";
import { maxCardWidth } from "./inner/maxCardWidth";
import { maxFittingFontSize } from "./inner/maxFittingFontSize";

type FeatureItem = Pick<FeatureButtonProps, "title" | "iconKey" | "onPress" | "badgeTitle" | "isNew">;

interface FeatureSectionProps {
  insuranceFeatures: readonly FeatureItem[];
  healthFeatures: readonly FeatureItem[];
  style?: StyleProp<ViewStyle>;
}

interface Line {
  features: readonly FeatureItem[];
  /**
   * The number of columns. It may be larger than the number of features, so that their buttons are as wide as in other
   * lines.
   */
  columns: number;
}

const COLUMNS = 4;
const GAP = 4;
/** The minimum width for a caption of several words, in points. */
const MIN_CAPTION_WIDTH = 70;
const MAX_FONT_SIZE = 14;
/** The minimum font size of the captions. If they don't fit at this size, there are fewer features side by side. */
const MIN_FONT_SIZE = 12;

const hasRoom = (columns: number) =>
  columns * MIN_CAPTION_WIDTH * Math.min(fontScale(), maxFontSizeMultiplier) <= maxCardWidth();

/**
 * Keeps the two rows if their captions fit. Otherwise splits all features into lines with fewer columns. All captions
 * have the same font size.
 */
function arrange(first: readonly FeatureItem[], second: readonly FeatureItem[]) {
  const all = [...first, ...second];
  const captions = all.map(({ title = "" }) => title);
  const sizeIn = (columns: number) => maxFittingFontSize(captions, maxCardWidth() / columns - GAP);
  const fits = (columns: number) => sizeIn(columns) >= MIN_FONT_SIZE && (columns <= COLUMNS || hasRoom(columns));

  const rows: Line[] = [
    { features: first, columns: first.length },
    { features: second, columns: Math.max(COLUMNS, second.length) },
  ].filter(({ features }) => features.length > 0);
  const columns = [COLUMNS, 3].find(fits) ?? 2;
  const lines = rows.every((row) => fits(row.columns))
    ? rows
    : chunk(all, columns).map((features): Line => ({ features, columns }));

  const most = Math.max(...lines.map((line) => line.columns));
  return { lines, fontSize: clamp(sizeIn(most), MIN_FONT_SIZE, MAX_FONT_SIZE) };
}

/** Two rows of features. If there are fewer than four insurance features, health features fill up the first row. */
export const FeatureSection = memo(function FeatureSection(props: FeatureSectionProps) {
  const { insuranceFeatures, healthFeatures, style } = props;
  const moved = Math.max(0, COLUMNS - insuranceFeatures.length);
  const first = [...insuranceFeatures, ...healthFeatures.slice(0, moved)];
  const { lines, fontSize } = arrange(first, healthFeatures.slice(moved));
  return (
    <View style={style}>
      {lines.map(({ features, columns }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a line has no other key
        <View key={index} style={styles.line}>
          {features.map(({ title, iconKey, onPress, badgeTitle, isNew }) => (
            <FeatureButton
              key={`${iconKey} ${title}`}
              {...{ title, iconKey, onPress, badgeTitle, isNew, fontSize }}
              style={styles.button}
            />
          ))}
          {range(features.length, columns).map((place) => (
            <View key={place} style={styles.button} />
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: "row", width: "100%", paddingVertical: 10 },
  button: { flex: 1, paddingHorizontal: GAP / 2 },
});
