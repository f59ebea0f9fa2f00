import { memo } from "react";
import { Image, View } from "react-native";
import { useSelector } from "react-redux";
import type { BottomTabItem } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getBadgeCount, hasInvitingBadge, hasRedDot } from "./bottomTabRules";
import { pressTab } from "./pressTab";
import "@/src/shared/speechBubble/spokenTexts";

interface Props {
  componentId: string;
  tab: BottomTabItem;
  index: number;
  label: string;
  language: string;
  isSelected: boolean;
  /** False if the chat button covers this tab's icon. */
  hasIcon: boolean;
}

export const BottomTab = memo(function BottomTab(props: Props) {
  const { componentId, tab, index, label, language, isSelected, hasIcon } = props;
  const hasDot = useSelector((state: RootState) => hasRedDot(state, tab));
  const count = useSelector((state: RootState) => getBadgeCount(state, tab));
  const isInviting = useSelector((state: RootState) => hasInvitingBadge(state, tab));
  const marks = [
    (hasDot || isInviting) && t("UI_SPOKEN_NEW", { locale: language }),
    count > 0 && !isInviting && t("UI_SPOKEN_UNREAD", { locale: language, unread: count }),
  ];
  const color = StyleSheet.value(isSelected ? "$purpleishBlue" : "$warmGrey");
  return (
    <JovTouchableOpacity
      accessibilityRole="tab"
      aria-selected={isSelected}
      accessibilityLabel={[label, ...marks].filter(Boolean).join(", ")}
      gaEnabled
      gaText={label}
      style={styles.tab}
      onPress={() => pressTab(componentId, tab, index, label)}
    >
      <View style={styles.icon}>
        {hasIcon && tab.bottomTabIcon && (
          <Image source={tab.bottomTabIcon} resizeMode="contain" style={[styles.picture, { tintColor: color }]} />
        )}
        {hasDot && <View style={styles.dot} />}
        {count > 0 && (
          <View style={styles.badge}>
            <JovText numberOfLines={1} maxFontSizeMultiplier={1} style={styles.count}>
              {count > 99 ? "99+" : count}
            </JovText>
          </View>
        )}
      </View>
      <JovText
        // The labels hardly grow, because all five must fit on the narrowest phones.
        maxFontSizeMultiplier={maxFontSizeMultiplier * StyleSheet.value("$ratioX")}
        style={[styles.label, { color }]}
      >
        {label}
      </JovText>
    </JovTouchableOpacity>
  );
});

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: "center", paddingTop: 3, paddingBottom: 5 },
  icon: { width: 40, height: 34 },
  picture: { width: 40, height: 34 },
  dot: {
    position: "absolute",
    top: 4,
    right: 4,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: "$redDotColor",
  },
  badge: {
    position: "absolute",
    top: 0,
    right: -5,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$redDotColor",
  },
  count: { color: "$white", fontSize: 10, fontWeight: "600" },
  label: { fontSize: 10, lineHeight: 12, textAlign: "center" },
});
