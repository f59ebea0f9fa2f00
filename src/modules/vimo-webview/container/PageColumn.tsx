// The room for a page: all that the top bar and the phone's edges leave.
import { type ReactNode, useEffect, useState } from "react";
import { View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import type { TopBarState } from "@/framework/wrappers/topBarOptions";
import { onKeyboard } from "@/platform/keyboard";
import { useStatusBar } from "@/src/utils/useStatusBar";

interface Props {
  componentId: string;
  /** Missing where a screen stands in another one. */
  topBar?: TopBarState;
  hasKeyboardSpacer: boolean;
  children: ReactNode;
}

/** Lifts what stands at the page's lower edge above the keyboard. */
function KeyboardSpacer() {
  const [height, setHeight] = useState(0);
  useEffect(() => onKeyboard(setHeight), []);
  return <View style={{ height }} />;
}

export function PageColumn({ componentId, topBar, hasKeyboardSpacer, children }: Props) {
  const isBelowBar = topBar?.visible && !topBar.drawBehind;
  // Without the bar the ground behind the clock is white.
  useStatusBar(componentId, isBelowBar ? "light" : "dark");
  return (
    <SafeAreaView style={{ flex: 1 }} edges={isBelowBar ? ["bottom"] : ["top", "bottom"]}>
      {children}
      {hasKeyboardSpacer && <KeyboardSpacer />}
    </SafeAreaView>
  );
}
