import { chunk } from "es-toolkit/array/chunk";
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { fontScale } from "@/platform/os";
import { maxFontSizeMultiplier } from "./app/StyleSheet";
import { FeatureButton, type FeatureButtonProps } from "./FeatureButton";
import { widestCard } from "./inner/widestCard";

export type FeatureItem = Pick<FeatureButtonProps, "title" | "iconKey" | "onPress" | "badgeTitle" | "isNew">;

export interface FeatureSectionProps {
  insuranceFeatures: readonly FeatureItem[];
  healthFeatures: readonly FeatureItem[];
  style?: StyleProp<ViewStyle>;
}

const COLUMNS = 4;
/** Holds the longer words of a caption. */
const READABLE = 70;

/** How many of a row's features stand side by side. Those that find no room go on in a next line. */
function columnsFor(count: number): number {
  const narrowest = READABLE * Math.min(fontScale(), maxFontSizeMultiplier);
  return count * narrowest <= widestCard() ? count : COLUMNS;
}

interface LineProps {
  features: readonly FeatureItem[];
  /** Its buttons are as wide as with so many. */
  columns: number;
}

const GAP = 4;

const Line = ({ features, columns }: LineProps) => (
  <View style={styles.line}>
    {features.map(({ title, iconKey, onPress, badgeTitle, isNew }) => (
      <FeatureButton
        key={`${iconKey} ${title}`}
        {...{ title, iconKey, onPress, badgeTitle, isNew }}
        column={widestCard() / Math.max(columns, features.length) - GAP}
        style={styles.button}
      />
    ))}
    {features.length < columns && <View style={{ flex: columns - features.length }} />}
  </View>
);

interface FeatureRowProps {
  features: readonly FeatureItem[];
  /** Fewer buttons don't get wider. */
  minColumns?: number;
}

function FeatureRow({ features, minColumns = 0 }: FeatureRowProps) {
  const columns = columnsFor(features.length);
  if (features.length <= columns) return <Line features={features} columns={minColumns} />;
  return chunk(features, columns).map((line) => <Line key={line[0]?.title} features={line} columns={columns} />);
}

/** Two rows of features. Health features fill up the first row while it has fewer than four. */
export const FeatureSection = memo(function FeatureSection(props: FeatureSectionProps) {
  const { insuranceFeatures, healthFeatures, style } = props;
  const moved = Math.max(0, COLUMNS - insuranceFeatures.length);
  return (
    <View style={style}>
      <FeatureRow features={[...insuranceFeatures, ...healthFeatures.slice(0, moved)]} />
      <FeatureRow features={healthFeatures.slice(moved)} minColumns={COLUMNS} />
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: "row", width: "100%", paddingVertical: 10 },
  button: { flex: 1, paddingHorizontal: GAP / 2 },
});
