// Lays out a web page between the top bar, the safe area's edges and the keyboard.
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { TopBarState } from "@/framework/wrappers/topBarOptions";
import { AboveKeyboard } from "@/platform/input/keyboard";
import { useStatusBar } from "@/src/utils/useStatusBar";

interface Props {
  componentId: string;
  /** Missing if the screen is inside another one. */
  topBar?: TopBarState;
  children: ReactNode;
}

export function PageColumn({ componentId, topBar, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isBelowBar = topBar?.visible && !topBar.drawBehind;
  // Only the top bar's default background is dark enough for light text.
  const isOnColour = topBar?.visible && topBar.background.visible && !topBar.background.color;
  useStatusBar(componentId, isOnColour ? "light" : "dark");
  return (
    <View style={{ flex: 1, paddingTop: isBelowBar ? 0 : top, paddingBottom: bottom }}>
      <AboveKeyboard>{children}</AboveKeyboard>
    </View>
  );
}
