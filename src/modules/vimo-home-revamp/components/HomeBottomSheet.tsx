import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { type Animated, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { setBottomsheetExpanded } from "@/framework/sharedActions";
import { t } from "@/framework/texts";
import { useBackKey } from "@/src/utils/useBackKey";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";
import { getBottomSheetExpanded } from "../selectors";
import { Sheet } from "./Sheet";

const HomeBottomSheetBackground = () => (
  <LinearGradient
    colors={[VimoTheme.Palette.primary[600], VimoTheme["jov-blue"]]}
    style={[StyleSheet.absoluteFill, styles.background]}
  />
);

/** A button that opens and closes the sheet, for customers who can't pull it. */
function HomeBottomSheetHandle({ isExpanded, onPress }: { isExpanded: boolean; onPress(): void }) {
  return (
    <JovTouchableOpacity
      accessibilityLabel={t("UI_LATEST_PROMOTIONS_TITLE")}
      aria-expanded={isExpanded}
      hitSlop={12}
      onPress={onPress}
      style={styles.handle}
    >
      <View style={styles.bar} />
    </JovTouchableOpacity>
  );
}

interface Props {
  /** The visible height of the closed sheet. */
  collapsed: number;
  expanded: number;
  position: Animated.Value;
  children: ReactNode;
}

/** The store knows if the sheet is open, so links and other screens can open and close it. */
export function HomeBottomSheet({ children, ...layout }: Props) {
  const dispatch = useDispatch();
  const isExpanded = useSelector(getBottomSheetExpanded);
  const move = (bottomSheetExpanded: boolean) => dispatch(setBottomsheetExpanded({ bottomSheetExpanded }));
  useBackKey(() => move(false), isExpanded);
  return (
    <Sheet
      {...layout}
      isExpanded={isExpanded}
      onMove={move}
      background={<HomeBottomSheetBackground />}
      handle={<HomeBottomSheetHandle isExpanded={isExpanded} onPress={() => move(!isExpanded)} />}
    >
      {children}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  background: { borderTopRightRadius: 24 },
  handle: { alignSelf: "center", paddingVertical: 8 },
  bar: { width: 54, height: 2, borderRadius: 1, backgroundColor: VimoTheme.Palette.grey[120] },
});
