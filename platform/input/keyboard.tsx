// Reports the height of the on-screen keyboard, and keeps forms above it.
import { requireOptionalNativeModule } from "expo";
import { Fragment, type ReactNode, useCallback, useEffect, useRef, useState } from "react";
import { Keyboard, Platform, ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";

/** Android only. Implemented in `modules/keyboard`. */
const native = requireOptionalNativeModule<{ getWindowTop(): number }>("Keyboard");

/**
 * Calls the handler with the keyboard's height, or with 0 when it closes: before the movement on iOS, after it on
 * Android.
 */
export function onKeyboard(handler: (height: number) => void): () => void {
  const moment = Platform.OS === "ios" ? "Will" : "Did";
  const shown = Keyboard.addListener(`keyboard${moment}Show`, (event) => handler(event.endCoordinates.height));
  const hidden = Keyboard.addListener(`keyboard${moment}Hide`, () => handler(0));
  return () => {
    shown.remove();
    hidden.remove();
  };
}

/** Android: keeps its content above the keyboard, which covers the window instead of making it smaller. */
function RaisedView({ children }: { children: ReactNode }) {
  const view = useRef<View>(null);
  const edge = useRef(Number.POSITIVE_INFINITY);
  const [covered, setCovered] = useState(0);
  const measure = useCallback(() => {
    // Measured from the top of the window.
    view.current?.measure((_x, _y, _width, height, _pageX, y) => setCovered(Math.max(0, y + height - edge.current)));
  }, []);
  useEffect(() => {
    const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) => {
      edge.current = endCoordinates.screenY - (native?.getWindowTop() ?? 0);
      measure();
    });
    const hidden = Keyboard.addListener("keyboardDidHide", () => {
      edge.current = Number.POSITIVE_INFINITY;
      setCovered(0);
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [measure]);
  // The view may grow while the keyboard opens, because the tab bar disappears.
  return (
    <View ref={view} collapsable={false} onLayout={measure} style={[styles.fill, { paddingBottom: covered }]}>
      {children}
    </View>
  );
}

/** Fills its parent down to the keyboard. On iOS, lists and web pages do this by themselves. */
export const AboveKeyboard = Platform.OS === "android" ? RaisedView : Fragment;

/** Keeps the focused field above the keyboard. Both systems scroll to it once there is room. */
export const KeyboardScrollView = (props: ScrollViewProps) => (
  <AboveKeyboard>
    {/* Buttons react to the first tap while the keyboard is open. */}
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
  </AboveKeyboard>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
