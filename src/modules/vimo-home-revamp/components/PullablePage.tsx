// The page behind the sheet. Pulling it down reloads the offers and articles. Pulling it up opens the sheet.
import { type ReactNode, useMemo } from "react";
import { Animated, ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { setBottomsheetExpanded } from "@/framework/sharedActions";
import { t } from "@/framework/texts";
import { dragEndProps } from "@/platform/input/dragEnd";
import { RefreshControl } from "@/platform/input/RefreshControl";
import { fetchJovBlogRequest } from "@/src/modules/vimo-jov-blog/actions/JovBlogActions";
import { type PromoLists, useRefresh } from "@/src/shared/offers/usePromoLists";
import { getBottomSheetExpanded } from "../selectors";
import { useScrollToStart } from "./useScrollToStart";

/** How far the page can be pulled up beyond its end. */
const OVERSCROLL = 48;
/**
 * Hides the page behind the open sheet, and fades it in while the sheet moves down. Otherwise half of the logo would
 * show above the open sheet.
 */
const FADE: Animated.InterpolationConfigType = { inputRange: [0, 64], outputRange: [0, 1], extrapolate: "clamp" };

interface Props {
  lists: PromoLists;
  screenHeight: number;
  /** How far the page has to scroll until all of it is visible. */
  overflow: number;
  /** How far the sheet is below its highest position. */
  sheetPosition: Animated.Value;
  children: ReactNode;
}

export function PullablePage({ lists, screenHeight, overflow, sheetPosition, children }: Props) {
  const dispatch = useDispatch();
  const isSheetUp = useSelector(getBottomSheetExpanded);
  const insets = useSafeAreaInsets();
  const { refreshing, onRefresh } = useRefresh(lists);
  const opacity = useMemo(() => sheetPosition.interpolate(FADE), [sheetPosition]);
  // Scrolls to the top before the closing sheet reveals the page.
  const startAtTopProps = useScrollToStart(!isSheetUp);

  const refresh = () => {
    dispatch(fetchJovBlogRequest());
    return onRefresh();
  };
  const refreshControl = (
    <RefreshControl refreshing={refreshing} onRefresh={refresh} title={t("UI_REFRESHING_TITLE")} titleColor="#666666" />
  );
  return (
    <ScrollView
      {...startAtTopProps}
      showsVerticalScrollIndicator={false}
      refreshControl={refreshControl}
      style={{ marginTop: insets.top }}
      contentContainerStyle={{ minHeight: screenHeight - insets.top + overflow + OVERSCROLL }}
      {...dragEndProps((offset) => {
        if (offset > overflow && !isSheetUp) dispatch(setBottomsheetExpanded({ bottomSheetExpanded: true }));
      })}
    >
      <Animated.View aria-hidden={isSheetUp} style={{ opacity }}>
        {children}
      </Animated.View>
    </ScrollView>
  );
}
