import { memo, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useSelector } from "react-redux";
import type { BottomTabItem } from "@/framework/navigation/screenInfo";
import { getShowTabs } from "@/framework/system/navigationSelectors";
import { t } from "@/framework/texts";
import { os } from "@/platform/device/os";
import { currentTree } from "@/platform/navigation/navigation";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { BottomTab } from "./BottomTab";
import { getOverlayButtonTabIndex } from "./bottomTabRules";
import { ChatButton } from "./ChatButton";

export interface BottomTabBarProps {
  /** The screen that renders this copy of the bar. */
  componentId: string;
  tabs: readonly BottomTabItem[];
  isChatHidden: boolean;
  language: string;
  onPressChat(): void;
}

/**
 * Returns the height of what the system draws over the app's lower edge: the home indicator, or Android's navigation
 * bar.
 */
function useSystemBarHeight(): number {
  const { bottom } = useSafeAreaInsets();
  return os() === "ios" ? Math.min(bottom, 15) : bottom;
}

/**
 * Returns the tab that the screen is in. This copy of the bar is only visible while that tab is selected. So the
 * selected tab never changes here, and no copy renders again when the customer changes tabs.
 */
const findTabOf = (componentId: string): number =>
  Math.max(
    currentTree().tabs.findIndex((stack) => stack.some(({ id }) => id === componentId)),
    0,
  );

export const BottomTabBar = memo(function BottomTabBar(props: BottomTabBarProps) {
  const { componentId, tabs, isChatHidden, language, onPressChat } = props;
  const [selected] = useState(() => findTabOf(componentId));
  const chatIndex = useSelector(getOverlayButtonTabIndex);
  const isAboveBackdrop = useSelector(getShowTabs);
  const labels = tabs.map(({ bottomTabTextOptions: { key } = {} }) => (key ? t(key, { locale: language }) : ""));
  const paddingBottom = useSystemBarHeight();
  return (
    <View
      style={[
        styles.bar,
        { paddingBottom },
        isChatHidden && styles.withoutChat,
        isAboveBackdrop && styles.aboveBackdrop,
      ]}
    >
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
              hasIcon={isChatHidden || index !== chatIndex}
            />
          ))}
        </View>
        {!isChatHidden && tabs[chatIndex] && (
          <ChatButton label={labels[chatIndex]} centre={(chatIndex + 0.5) / tabs.length} onPress={onPressChat} />
        )}
      </View>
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
});
