/*
 * Puts an icon and a text side by side in one row and gives both the same colour. It draws nothing
 * unless both are there, and an empty text counts as missing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { VimoIcon, type VimoIconProps } from "../VimoIcon";
import { VimoText, type VimoTextProps } from "../VimoText";
import { VimoTheme } from "../VimoTheme";

interface OfferRemarkProps {
  text?: string;
  iconKey?: VimoIconProps["iconKey"];
  name?: VimoTextProps["name"];
  maxFontSizeMultiplier?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Read once when the module loads, and shared by the icon and the text.
 */
const color = VimoTheme.Palette.secondary[400];

/** The notice of a campaign. Only shown if it has both a text and an icon. */
export function OfferRemark(props: OfferRemarkProps) {
  const { text, iconKey, name = "BodyTextS/normal-12em/Center/MineShaft", maxFontSizeMultiplier, style } = props;
  if (!text || !iconKey) return null;
  return (
    <View style={[styles.remark, style]}>
      <VimoIcon iconKey={iconKey} color={color} />
      <VimoText name={name} fontColor={color} maxFontSizeMultiplier={maxFontSizeMultiplier} wrapperStyle={styles.text}>
        {text}
      </VimoText>
    </View>
  );
}

/**
 * Without `flexShrink`, a long text would run past the row's edge instead of wrapping beside the
 * icon.
 */
const styles = StyleSheet.create({
  remark: { flexDirection: "row", alignItems: "center", gap: 4 },
  text: { flexShrink: 1 },
});
