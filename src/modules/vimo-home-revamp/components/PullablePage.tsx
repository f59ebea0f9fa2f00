// The page behind the sheet. Pulled down, it asks for offers and news again. Pulled up, it opens the sheet.
import { type ReactNode, useMemo } from "react";
import { Animated, ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { setBottomsheetExpanded } from "@/framework/sharedActions";
import { t } from "@/framework/texts";
import { onPullEnd } from "@/platform/input/pullEnd";
import { RefreshControl } from "@/platform/input/RefreshControl";
import { fetchJovBlogRequest } from "@/src/modules/vimo-jov-blog/actions/JovBlogActions";
import { type PromoLists, useRefresh } from "@/src/shared/offers/usePromoLists";
import { getBottomSheetExpanded } from "../selectors";
import { useStartAtTop } from "./useStartAtTop";

/** How far the page gives way beyond its end. */
const STRETCH = 48;
/** Over this way the open sheet uncovers the page. Until then it would leave the upper half of a logo. */
const FADE: Animated.InterpolationConfigType = { inputRange: [0, 64], outputRange: [0, 1], extrapolate: "clamp" };

interface Props {
  lists: PromoLists;
  screenHeight: number;
  /** How far the page is scrolled to see all of it. */
  overflow: number;
  /** How far the sheet is from its highest place. */
  sheetPosition: Animated.Value;
  children: ReactNode;
}

export function PullablePage({ lists, screenHeight, overflow, sheetPosition, children }: Props) {
  const dispatch = useDispatch();
  const isSheetUp = useSelector(getBottomSheetExpanded);
  const insets = useSafeAreaInsets();
  const { refreshing, onRefresh } = useRefresh(lists);
  const opacity = useMemo(() => sheetPosition.interpolate(FADE), [sheetPosition]);
  // Before the sheet uncovers it again.
  const start = useStartAtTop(!isSheetUp);

  const refresh = () => {
    dispatch(fetchJovBlogRequest());
    return onRefresh();
  };
  const refreshControl = (
    <RefreshControl refreshing={refreshing} onRefresh={refresh} title={t("UI_REFRESHING_TITLE")} titleColor="#666666" />
  );
  return (
    <ScrollView
      {...start}
      showsVerticalScrollIndicator={false}
      refreshControl={refreshControl}
      style={{ marginTop: insets.top }}
      contentContainerStyle={{ minHeight: screenHeight - insets.top + overflow + STRETCH }}
      {...onPullEnd((offset) => {
        if (offset > overflow && !isSheetUp) dispatch(setBottomsheetExpanded({ bottomSheetExpanded: true }));
      })}
    >
      <Animated.View aria-hidden={isSheetUp} style={{ opacity }}>
        {children}
      </Animated.View>
    </ScrollView>
  );
}
