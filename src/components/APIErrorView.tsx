// A short version of `Unavailable`, for places with room for only two lines.
import { type DimensionValue, View } from "react-native";
import { t } from "@/framework/texts";
import { useOnReconnect } from "@/src/utils/useOnReconnect";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoText, type VimoTextProps } from "@/vimo-mobile-stylesheet/VimoText";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";

interface Props {
  /**
   * Without a height, the area takes what `flexGrow` gives it, but at least the 44 points of
   * `minHeight`.
   */
  height?: DimensionValue;
  onPress(): void;
}

/**
 * The props are spread last, so a caller can override the defaults as well as add to them.
 */
const Text = (props: VimoTextProps) => (
  <VimoText name="BodyTextS/normal-12em/Center/Scorpion" maxFontSizeMultiplier={maxFontSizeMultiplier} {...props} />
);

/**
 * The same `onPress` goes to the touchable and to `useOnReconnect`, so it must not assume that the
 * customer has tapped.
 */
export function APIErrorView({ height, onPress }: Props) {
  useOnReconnect(onPress);
  return (
    <JovTouchableOpacity onPress={onPress} style={[styles.area, { height }]}>
      <Text>{t("UI_ERROR_API_ERROR_TITLE")}</Text>
      <View style={styles.line}>
        <Text>{t("UI_ERROR_API_ERROR_RETRY_PART_1")}</Text>
        <Text fontColor={VimoTheme.primary}>{t("UI_ERROR_API_ERROR_RETRY_PART_2")}</Text>
        <Text>{t("UI_ERROR_API_ERROR_RETRY_PART_3")}</Text>
      </View>
    </JovTouchableOpacity>
  );
}

/**
 * The retry sentence is three texts because its middle part has its own colour. `flexWrap` moves a
 * part that doesn't fit to the next row.
 */
const styles = StyleSheet.create({
  area: { width: "100%", flexGrow: 1, minHeight: 44, alignItems: "center", justifyContent: "center", gap: 4 },
  line: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
});
