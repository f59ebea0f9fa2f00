import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type TopBarState, topBarHeight } from "@/framework/wrappers/topBarOptions";
import { os } from "@/platform/device/os";
import { RoundBackButton } from "@/src/components/RoundBackButton";

/** The height of the status bar on iPhones without a notch, in points. */
const LOW = 20;

const besideClock = (top: number): number => {
  if (os() === "android") return top + 6;
  return top <= LOW ? top + 5 : top - 4;
};

/** Returns the position below the top bar, which takes all touches, even where the page shows through it. */
const belowBar = (bar: TopBarState): number => (bar.drawBehind ? topBarHeight(bar) : 0) + 6;

interface Props {
  topBar: TopBarState | undefined;
  onPress(): void;
}

/** Floats over the page. Render it before the page, so that keyboards and screen readers reach it first. */
export function FloatingBackButton({ topBar, onPress }: Props) {
  const insets = useSafeAreaInsets();
  const top = topBar?.visible ? belowBar(topBar) : besideClock(insets.top);
  return <RoundBackButton onPress={onPress} style={{ top, left: os() === "ios" ? 18 : 8 }} />;
}
