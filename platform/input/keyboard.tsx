// How much of the window the on-screen keyboard takes, and how forms stay above it.
import { requireOptionalNativeModule } from "expo";
import { Fragment, type ReactNode, useCallback, useEffect, useRef, useState } from "react";
import { Keyboard, Platform, ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";

/** On Android only, in `modules/keyboard`. */
const native = requireOptionalNativeModule<{ getWindowTop(): number }>("Keyboard");

/** Called with the keyboard's height, 0 when it goes. Before it moves on iOS, after it has moved on Android. */
export function onKeyboard(handler: (height: number) => void): () => void {
  const moment = Platform.OS === "ios" ? "Will" : "Did";
  const shown = Keyboard.addListener(`keyboard${moment}Show`, (event) => handler(event.endCoordinates.height));
  const hidden = Keyboard.addListener(`keyboard${moment}Hide`, () => handler(0));
  return () => {
    shown.remove();
    hidden.remove();
  };
}

/** The keyboard lies over Android's window, which keeps its size. */
function RaisedView({ children }: { children: ReactNode }) {
  const view = useRef<View>(null);
  const edge = useRef(Number.POSITIVE_INFINITY);
  const [covered, setCovered] = useState(0);
  const measure = useCallback(() => {
    // From the window's upper edge.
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
  // The view may grow meanwhile: the tab bar goes when the keyboard comes.
  return (
    <View ref={view} collapsable={false} onLayout={measure} style={[styles.fill, { paddingBottom: covered }]}>
      {children}
    </View>
  );
}

/** Fills its parent as far down as the keyboard leaves it. On iPhones lists and web pages see to that themselves. */
export const AboveKeyboard = Platform.OS === "android" ? RaisedView : Fragment;

/** Keeps the field in use above the keyboard. Both systems scroll to it themselves once there is room. */
export const KeyboardScrollView = (props: ScrollViewProps) => (
  <AboveKeyboard>
    {/* A touch on a button while the keyboard is there presses it. */}
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
  </AboveKeyboard>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
