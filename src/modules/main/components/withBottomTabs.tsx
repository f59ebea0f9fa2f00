// The app's own tab bar. Every screen renders a copy of it at its lower edge. All copies read the same state, so it
// looks like a single bar.
import { useEffect, useMemo, useState } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { useSelector } from "react-redux";
import { getComponentModuleName } from "@/framework/componentNames";
import type { ScreenInfo } from "@/framework/navigation/screenInfo";
import { screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { setTabList } from "@/framework/system/appActions";
import { getLanguage } from "@/framework/system/getLanguage";
import { getTabs } from "@/framework/system/systemSelectors";
import { createWrapper } from "@/framework/wrappers/wrapper";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Backdrop } from "./Backdrop";
import { BottomTabBar } from "./BottomTabBar";
import { isBarShown, isChatTabHidden, withoutChat } from "./bottomTabRules";
import { selectPrevTab, useChatButton } from "./chatButtonFlow";

interface Props {
  componentId: string;
  isHideBottomTabs?: boolean;
  /** The screen's title, for analytics. */
  label?: string;
}

export const withBottomTabs = createWrapper("withBottomTabs", (Screen) => {
  const { bottomTabTextOptions: options } = Screen as Partial<ScreenInfo>;
  const screenPath = getComponentModuleName(Screen);

  return function WithBottomTabs(props: Props) {
    const { componentId, isHideBottomTabs, label } = props;
    // Read only once: when the tabs change, the app builds new screens.
    const [tabs] = useState(() => screenRegistry.getBottomTabScreens());
    const isChatHidden = useSelector(isChatTabHidden) || Boolean(options?.hideChatbotIcon);
    const screens = useMemo(() => (isChatHidden ? withoutChat(tabs) : tabs), [tabs, isChatHidden]);
    const language = useSelector(getLanguage);
    const tabsMap = useSelector(getTabs);
    const onPressOverlayButton = useChatButton(screenPath, label);

    useEffect(() => {
      store.dispatch(setTabList(tabs.map(({ moduleName }) => moduleName)));
    }, [tabs]);

    const insets = useSafeAreaInsets();
    const isShown = useSelector(isBarShown);
    const hasBar = isShown && !isHideBottomTabs && !options?.hideBottomTabs && screens.length > 0;
    // The bar covers the phone's lower edge, so the screen above it needs no inset there.
    const inner = useMemo(() => (hasBar ? { ...insets, bottom: 0 } : insets), [hasBar, insets]);

    const own = { screens, language, tabsMap, onPressOverlayButton, selectPrevTab };
    return (
      <View style={styles.fill}>
        <View style={styles.fill}>
          <SafeAreaInsetsContext.Provider value={inner}>
            <Screen {...props} {...own} />
          </SafeAreaInsetsContext.Provider>
        </View>
        {hasBar && (
          <BottomTabBar
            componentId={componentId}
            tabs={screens}
            isChatHidden={isChatHidden}
            language={language}
            onPressChat={onPressOverlayButton}
          />
        )}
        <Backdrop />
      </View>
    );
  };
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
