// An entry of the My Profile tab: a card with a large picture, or a flat button with a small one.
import { useState } from "react";
import { Image, View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { ProfileFeatureEntry } from "@/src/shared/customer/profileTypes";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableHighlight } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  entry: ProfileFeatureEntry;
  /** True until the permissions have loaded. The entry is an empty box until then. */
  isAwaited: boolean;
  onPress(): void;
}

interface Look {
  button: object;
  content: object;
  label: object;
  picture: object;
  labelLines?: number;
  labelGrowth?: number;
}

function EntryButton({ entry, look, isAwaited, onPress }: Props & { look: Look }) {
  const [isActive, setIsActive] = useState(false);
  const label = resolveMultiLangStringByLang(entry.label, useSelector(getLanguage));
  const picture = assetsMapping.get((isActive && entry.iconActive) || (entry.icon ?? ""));
  if (isAwaited) return <View testID="awaited" style={[styles.button, look.button]} />;
  return (
    <JovTouchableHighlight
      gaEnabled
      gaText={label}
      activeOpacity={1}
      underlayColor="rgba(255, 255, 255, 0.85)"
      onShowUnderlay={() => setIsActive(true)}
      onHideUnderlay={() => setIsActive(false)}
      onPress={onPress}
      style={[styles.button, look.button]}
    >
      <View style={look.content}>
        {label !== "" && (
          <JovText
            numberOfLines={look.labelLines}
            maxFontSizeMultiplier={look.labelGrowth}
            style={[styles.label, look.label, isActive && styles.active]}
          >
            {label}
          </JovText>
        )}
        {picture && <Image aria-hidden source={picture} resizeMode="contain" style={look.picture} />}
      </View>
    </JovTouchableHighlight>
  );
}

export const ProfileFeatureButton = (props: Props) => <EntryButton {...props} look={card} />;
export const WhiteIconButton = (props: Props) => <EntryButton {...props} look={flat} />;

const styles = StyleSheet.create({
  button: { borderRadius: 10, backgroundColor: "rgba(255, 255, 255, 0.4)" },
  label: { color: "#00008f", fontSize: 14, fontWeight: "600", lineHeight: 18 },
  active: { color: "$black" },
});

// Narrow phones: limits the font scaling, so that long words still fit.
const labelGrowth = maxFontSizeMultiplier * StyleSheet.value("$ratioX");

const card: Look = {
  ...StyleSheet.create({
    button: { flex: 1, boxShadow: "0 0 8px rgba(255, 255, 255, 0.3)" },
    content: { flex: 1, padding: 16 },
    label: { marginBottom: 16 },
    picture: { flex: 1, width: "100%", minHeight: 0 },
  }),
  labelGrowth,
};

const flat: Look = {
  ...StyleSheet.create({
    button: { height: 52, justifyContent: "center" },
    // Puts the picture to the left of the label.
    content: { flexDirection: "row-reverse", alignItems: "center", gap: 6, paddingLeft: 6, paddingRight: 4 },
    label: { flex: 1 },
    picture: { width: 24, height: 24 },
  }),
  labelLines: 2,
  labelGrowth,
};
