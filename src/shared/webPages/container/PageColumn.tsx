// The room for a page: all that the top bar and the phone's edges leave.
import { type ReactNode, useEffect, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { TopBarState } from "@/framework/wrappers/topBarOptions";
import { AboveKeyboard, onKeyboard } from "@/platform/keyboard";
import { useStatusBar } from "@/src/utils/useStatusBar";

interface Props {
  componentId: string;
  /** Missing where a screen stands in another one. */
  topBar?: TopBarState;
  hasKeyboardSpacer: boolean;
  children: ReactNode;
}

/** 0 while it's away. */
function useKeyboardHeight(isWatched: boolean): number {
  const [height, setHeight] = useState(0);
  useEffect(() => (isWatched ? onKeyboard(setHeight) : undefined), [isWatched]);
  return height;
}

export function PageColumn({ componentId, topBar, hasKeyboardSpacer, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight(hasKeyboardSpacer);
  const isBelowBar = topBar?.visible && !topBar.drawBehind;
  // The clock stands on the bar's own colours, or on white.
  const isOnColour = topBar?.visible && topBar.background.visible && !topBar.background.color;
  useStatusBar(componentId, isOnColour ? "light" : "dark");
  // The keyboard covers the phone's lower edge, too.
  const edges = { paddingTop: isBelowBar ? 0 : top, paddingBottom: Math.max(bottom, keyboard) };
  return (
    <View style={[{ flex: 1 }, edges]}>
      <AboveKeyboard>{children}</AboveKeyboard>
    </View>
  );
}
