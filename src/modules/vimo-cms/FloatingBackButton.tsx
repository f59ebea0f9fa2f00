import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/framework/texts";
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

interface Props {
  /** The page has a bar without a way back, and starts below it. */
  isBelowBar: boolean;
  onPress(): void;
}

/** Lies over the page. */
export function FloatingBackButton({ isBelowBar, onPress }: Props) {
  const insets = useSafeAreaInsets();
  const top = isBelowBar ? 0 : insets.top;
  return (
    <JovTouchableOpacity
      aria-label={t("UI_SPOKEN_BACK")}
      hitSlop={12}
      onPress={onPress}
      style={[styles.button, { top: besideClock(top), left: os() === "ios" ? 18 : 8 }]}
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
