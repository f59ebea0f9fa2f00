import { type StyleProp, View, type ViewStyle } from "react-native";
import { t } from "@/framework/texts";
import { announce } from "@/platform/accessibility/announce";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";
import "@/framework/spokenTexts";

interface Props {
  /** The title of each page. Screen readers announce it. */
  titles: readonly (string | undefined)[];
  /** The index of the visible page. */
  index: number;
  onPress(next: number): void;
  isVertical?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A button that opens the next page, for customers who can't swipe: with a screen reader, a keyboard or switches.
 * Render it beside the dots.
 */
export function NextPageButton({ titles, index, onPress, isVertical, style }: Props) {
  if (titles.length < 2) return null;
  const press = () => {
    const next = (index + 1) % titles.length;
    onPress(next);
    announce(titles[next] ?? "");
  };
  return (
    <JovTouchableOpacity
      aria-label={t("UI_SPOKEN_NEXT_PAGE", { page: index + 1, pages: titles.length })}
      debounceDisabled
      hitSlop={6}
      onPress={press}
      style={[styles.place, style]}
    >
      <View style={styles.disc}>
        <VimoIcon
          iconKey={isVertical ? "functional/arrow-bottom" : "functional/arrow-right"}
          width={20}
          height={20}
          color={VimoTheme.primary}
        />
      </View>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute" },
  disc: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: "$white",
    boxShadow: "0 1px 6px rgba(0, 0, 0, 0.35)",
  },
});
