/*
 * Draws a pressable card of fixed height with a title, a subtitle and an icon. There is no loading
 * prop: the state follows from the texts that have arrived. Each text has its own bars as a
 * fallback, whereas the icon appears as soon as one of the texts is there.
 */
import { memo } from "react";
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Bar } from "./inner/Bar";
import { CardFrame } from "./inner/CardFrame";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoText } from "./VimoText";
import { VimoTheme } from "./VimoTheme";

interface QuickLinkCardProps {
  iconKey?: VimoIconProps["iconKey"];
  title?: string;
  subtitle?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: (event: GestureResponderEvent) => void;
}

/**
 * The body has exactly this height and doesn't grow with its content, so the texts need their
 * limits on lines and font scaling.
 */
export const QUICK_LINK_CARD_HEIGHT = 87;
/**
 * Shared by the icon and the grey circle that holds its place, so the row keeps its layout when
 * loading ends.
 */
const ICON = 40;

/** A card that opens something else in the app. Grey bars replace a text that is still loading. */
export const QuickLinkCard = memo(function QuickLinkCard(props: QuickLinkCardProps) {
  // The empty default lets `replaceAll` run without a title. In the test id, "Top up" becomes
  // "Topup".
  const { iconKey, title = "", subtitle = "", style, onPress } = props;
  // True only if both texts are empty. With a title but no subtitle it's false: title and icon are
  // drawn, and the subtitle's two bars stay.
  const isLoading = !title && !subtitle;
  return (
    <CardFrame
      testID={`${VimoTestId.BUTTON_GOTO}-${title.replaceAll(" ", "")}`}
      radius={8}
      onPress={onPress}
      isLoading={isLoading}
      style={style}
      bodyStyle={styles.body}
    >
      {title ? (
        <VimoText name="Title_L/ComplexContent/Left/MineShaft" maxFontSizeMultiplier={1.1} numberOfLines={1}>
          {title}
        </VimoText>
      ) : (
        <Bar width={96} height={18} />
      )}
      <View style={styles.row}>
        <View style={styles.subtitle}>
          {subtitle ? (
            <VimoText name="Remarks-L/Left/DustyGrey" maxFontSizeMultiplier={1.1} numberOfLines={3}>
              {subtitle}
            </VimoText>
          ) : (
            <>
              <Bar width={72} height={8} />
              <Bar width={48} height={8} />
            </>
          )}
        </View>
        {isLoading ? <View style={styles.place} /> : <VimoIcon iconKey={iconKey} width={ICON} height={ICON} />}
      </View>
    </CardFrame>
  );
});

/**
 * The paddings of 10 and 8 leave 69 of the 87 points, which the title and the row share.
 */
const styles = StyleSheet.create({
  body: { height: QUICK_LINK_CARD_HEIGHT, paddingTop: 10, paddingBottom: 8, paddingLeft: 12, paddingRight: 8 },
  row: { flex: 1, flexDirection: "row", alignItems: "flex-end", gap: 4 },
  subtitle: { flex: 1, alignSelf: "flex-start", gap: 6, paddingTop: 4 },
  place: { width: ICON, height: ICON, borderRadius: ICON / 2, backgroundColor: VimoTheme.Palette.grey[120] },
});
