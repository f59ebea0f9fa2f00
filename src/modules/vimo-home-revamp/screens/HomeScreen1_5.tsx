/*
 * Builds the home screen from layers: a background, a page that can be pulled, a bottom sheet over
 * it, the tutorial and the chat. The measured heights of the screen and its top area go through
 * `sheetHeights`, and the results size the sheet, the page's overflow and the room for the chat
 * bubble. The page and the sheet share the promo lists and one animated position, so both follow
 * the same movement.
 */
import { memo, useCallback, useState } from "react";
import { Animated, View } from "react-native";
import { useSelector } from "react-redux";
import { windowSize } from "@/platform/device/os";
import { usePromoLists } from "@/src/shared/offers/usePromoLists";
import { HOME_SCREEN_ID } from "@/src/utils/homeScreenId";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { ChatBotSection } from "../components/ChatBotSection";
import { HomeBackground } from "../components/HomeBackground";
import { HomeBottomSheet } from "../components/HomeBottomSheet";
import { PullablePage } from "../components/PullablePage";
import { SheetContent } from "../components/SheetContent";
import { getIconCount } from "../components/serviceIcons";
import { sheetHeights } from "../components/sheetHeights";
import { TopArea } from "../components/TopArea";
import { TutorialModal } from "../popups/TutorialModal";
import { getBottomSheetExpanded } from "../selectors";
import { useRequestPermissions } from "../useRequestPermissions";
import { useHomePageInit } from "./useHomePageInit";

/**
 * Defined outside the component, so that each render passes the same array to the hook.
 */
const permissions = ["pushNotification", "biometric"] as const;
const CARDS = 5;

interface Props {
  componentId: string;
  /** Opens the chat. */
  onPressOverlayButton(): void;
}

/**
 * Returns the height and the function that sets it. The height is 0 until it's measured. Browsers report 0 for covered
 * screens, and that is ignored.
 */
function useHeight() {
  const [height, setHeight] = useState(0);
  // `measured || last` keeps the last height when 0 is reported: after 700 and 0 it's still 700,
  // and React has no new state to render. The empty dependency list keeps the function the same,
  // so passing it to `TopArea` doesn't cause a render there.
  const measure = useCallback((measured: number) => setHeight((last) => measured || last), []);
  return [height, measure] as const;
}

function HomeScreen1_5({ componentId, onPressOverlayButton }: Props) {
  useHomePageInit(componentId);
  useStatusBar(componentId, "dark");
  useRequestPermissions(permissions, HOME_SCREEN_ID);

  const lists = usePromoLists(componentId, CARDS);
  const iconCount = useSelector(getIconCount);
  const isSheetUp = useSelector(getBottomSheetExpanded);
  const [screenHeight, measureScreen] = useHeight();
  const [topHeight, measureTop] = useHeight();
  // The sheet enters from below the screen.
  const [sheetPosition] = useState(() => new Animated.Value(windowSize().height));
  const measures = { screenHeight, topHeight, iconCount, statusBarHeight: getStatusBarHeight() };
  // Before the first measurement these values are worked out from heights of 0. That's why the
  // sheet below waits for the screen's height, and also for the top area's height unless the store
  // says that the sheet is expanded.
  const { collapsed, expanded, overflow, bubbleRoom } = sheetHeights(measures);
  return (
    <View style={styles.screen} onLayout={({ nativeEvent }) => measureScreen(nativeEvent.layout.height)}>
      <HomeBackground />
      <PullablePage lists={lists} screenHeight={screenHeight} overflow={overflow} sheetPosition={sheetPosition}>
        <TopArea componentId={componentId} onHeight={measureTop} />
      </PullablePage>
      {screenHeight > 0 && (topHeight > 0 || isSheetUp) && (
        <HomeBottomSheet collapsed={collapsed} expanded={expanded} position={sheetPosition}>
          <SheetContent lists={lists} />
        </HomeBottomSheet>
      )}
      <TutorialModal componentId={componentId} />
      <ChatBotSection maxHeight={bubbleRoom} onPressOverlayButton={onPressOverlayButton} />
    </View>
  );
}

/** With `memo`, because the bars around the screen often render for other reasons. */
export const HomeScreen1_5WithSafeArea = memo(HomeScreen1_5);

/**
 * The screen fills its parent, so its measured height is the whole room that the sheet can use.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
