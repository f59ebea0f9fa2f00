import { memo } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import type { BottomTabItem } from "@/framework/navigation/screenInfo";
import { getShowTabs } from "@/framework/system/navigationSelectors";
import { t } from "@/framework/texts";
import { initialInsets, os } from "@/platform/os";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getSelectedTabIndex } from "../tabSelectors";
import { BottomTab } from "./BottomTab";
import { getOverlayButtonTabIndex, isBarShown } from "./bottomTabRules";
import { ChatButton } from "./ChatButton";

interface Props {
  /** The screen that this copy of the bar belongs to. */
  componentId: string;
  tabs: readonly BottomTabItem[];
  isChatHidden: boolean;
  language: string;
  onPressChat(): void;
}

const hasHomeIndicator = () => os() === "ios" && initialInsets().bottom > 0;

export const BottomTabBar = memo(function BottomTabBar(props: Props) {
  const { componentId, tabs, isChatHidden, language, onPressChat } = props;
  const isShown = useSelector(isBarShown);
  const selected = useSelector(getSelectedTabIndex) ?? 0;
  const chatIndex = useSelector(getOverlayButtonTabIndex);
  const isAboveBackdrop = useSelector(getShowTabs);
  if (!isShown || tabs.length === 0) return null;

  const labels = tabs.map(({ bottomTabTextOptions }) => t(bottomTabTextOptions?.key ?? "", { locale: language }));
  return (
    <View style={[styles.bar, isChatHidden && styles.withoutChat, isAboveBackdrop && styles.aboveBackdrop]}>
      <View>
        <View accessibilityRole="tablist" style={styles.tabs}>
          {tabs.map((tab, index) => (
            <BottomTab
              key={`${tab.moduleName}/${tab.screenName}`}
              componentId={componentId}
              tab={tab}
              index={index}
              label={labels[index] ?? ""}
              language={language}
              isSelected={index === selected}
              hasIcon={index !== chatIndex}
            />
          ))}
        </View>
        {tabs[chatIndex] && (
          <ChatButton label={labels[chatIndex]} centre={(chatIndex + 0.5) / tabs.length} onPress={onPressChat} />
        )}
      </View>
      {hasHomeIndicator() && <View style={styles.homeIndicator} />}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 8,
    backgroundColor: "$white",
    boxShadow: "0 -1px 8px rgba(0, 0, 77, 0.1)",
  },
  withoutChat: { paddingHorizontal: 24 },
  aboveBackdrop: { zIndex: 2 },
  tabs: { flexDirection: "row" },
  homeIndicator: { height: 15 },
});
