import { memo } from "react";
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Bar } from "./inner/Bar";
import { CardFrame } from "./inner/CardFrame";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoText } from "./VimoText";
import { VimoTheme } from "./VimoTheme";

export interface QuickLinkCardProps {
  /** Drawn in white: take one that has colours of its own. */
  iconKey?: VimoIconProps["iconKey"];
  title?: string;
  subtitle?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: (event: GestureResponderEvent) => void;
}

export const QUICK_LINK_CARD_HEIGHT = 87;

/** A shortcut. Each text has its bars until it's there. */
export const QuickLinkCard = memo(function QuickLinkCard(props: QuickLinkCardProps) {
  const { iconKey, title = "", subtitle = "", style, onPress } = props;
  return (
    <CardFrame
      testID={`${VimoTestId.BUTTON_GOTO}-${title.replaceAll(" ", "")}`}
      radius={8}
      onPress={onPress}
      isLoading={!title && !subtitle}
      style={style}
      bodyStyle={styles.body}
    >
      <View style={styles.title}>
        {title ? (
          <VimoText name="Title_L/ComplexContent/Left/MineShaft" maxFontSizeMultiplier={1.1} numberOfLines={1}>
            {title}
          </VimoText>
        ) : (
          <Bar width={96} height={18} />
        )}
      </View>
      <View style={styles.row}>
        <View style={styles.subtitle}>
          {subtitle ? (
            <VimoText name="Remarks-S/Left/MineShaft" maxFontSizeMultiplier={1.1} numberOfLines={4}>
              {subtitle}
            </VimoText>
          ) : (
            <>
              <Bar width={96} height={8} />
              <Bar width={96} height={8} />
              <Bar width={96} height={8} />
            </>
          )}
        </View>
        <View style={styles.circle}>
          <VimoIcon iconKey={iconKey} width={40} height={40} color={VimoTheme.white} />
        </View>
      </View>
    </CardFrame>
  );
});

const styles = StyleSheet.create({
  body: { height: QUICK_LINK_CARD_HEIGHT, overflow: "hidden" },
  title: { marginTop: 8, marginBottom: 4, marginHorizontal: 8 },
  row: { flexDirection: "row" },
  subtitle: { flex: 1, marginLeft: 8, gap: 4 },
  circle: {
    width: 62,
    height: 62,
    marginTop: 12,
    borderRadius: 31,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: VimoTheme.Palette.grey[100],
  },
});
