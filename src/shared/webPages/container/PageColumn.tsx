// The room for a page: all that the top bar and the phone's edges leave.
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { TopBarState } from "@/framework/wrappers/topBarOptions";
import { AboveKeyboard } from "@/platform/input/keyboard";
import { useStatusBar } from "@/src/utils/useStatusBar";

interface Props {
  componentId: string;
  /** Missing where a screen stands in another one. */
  topBar?: TopBarState;
  children: ReactNode;
}

export function PageColumn({ componentId, topBar, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isBelowBar = topBar?.visible && !topBar.drawBehind;
  // The clock stands on the bar's own colours, or on white.
  const isOnColour = topBar?.visible && topBar.background.visible && !topBar.background.color;
  useStatusBar(componentId, isOnColour ? "light" : "dark");
  return (
    <View style={{ flex: 1, paddingTop: isBelowBar ? 0 : top, paddingBottom: bottom }}>
      <AboveKeyboard>{children}</AboveKeyboard>
    </View>
  );
}
