import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/framework/texts";
import { type TopBarState, topBarHeight } from "@/framework/wrappers/topBarOptions";
import { os } from "@/platform/os";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import "@/framework/spokenTexts";

/** Phones without a notch have a low status bar. */
const LOW = 20;

const besideClock = (top: number): number => {
  if (os() === "android") return top + 6;
  return top <= LOW ? top + 5 : top - 4;
};

/** Below a bar that has no way back itself. It takes all touches, also where it lies over the page. */
const belowBar = (bar: TopBarState): number => (bar.drawBehind ? topBarHeight(bar) : 0) + 6;

interface Props {
  topBar: TopBarState | undefined;
  onPress(): void;
}

/** Lies over the page. */
export function FloatingBackButton({ topBar, onPress }: Props) {
  const insets = useSafeAreaInsets();
  const top = topBar?.visible ? belowBar(topBar) : besideClock(insets.top);
  return (
    <JovTouchableOpacity
      aria-label={t("UI_SPOKEN_BACK")}
      hitSlop={12}
      onPress={onPress}
      style={[styles.button, { top, left: os() === "ios" ? 18 : 8 }]}
    >
      <VimoIcon iconKey="functional/arrow-left" width={20} height={20} color="#ffffff" />
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    zIndex: 2,
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: "rgba(0, 0, 0, 0.55)",
  },
});
