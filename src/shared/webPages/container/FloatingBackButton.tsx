import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type TopBarState, topBarHeight } from "@/framework/wrappers/topBarOptions";
import { os } from "@/platform/device/os";
import { RoundBackButton } from "@/src/components/RoundBackButton";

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

/** Lies over the page. It stands before it, where keyboards and screen readers look for the way back. */
export function FloatingBackButton({ topBar, onPress }: Props) {
  const insets = useSafeAreaInsets();
  const top = topBar?.visible ? belowBar(topBar) : besideClock(insets.top);
  return <RoundBackButton onPress={onPress} style={{ top, left: os() === "ios" ? 18 : 8 }} />;
}
