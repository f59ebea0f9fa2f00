// How much of the window the on-screen keyboard takes, and how forms stay above it.
import { useEffect, useRef, useState } from "react";
import { Keyboard, Platform, ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";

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

/** How much of a view the keyboard covers. Android makes the view smaller itself, or leaves it to us. */
function useCoveredHeight() {
  const view = useRef<View>(null);
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) => {
      view.current?.measureInWindow((_x, y, _width, height) => {
        setCovered(Math.max(0, y + height - endCoordinates.screenY));
      });
    });
    const hidden = Keyboard.addListener("keyboardDidHide", () => setCovered(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return { view, covered };
}

function AndroidScrollView(props: ScrollViewProps) {
  const { view, covered } = useCoveredHeight();
  return (
    <View ref={view} collapsable={false} style={[styles.fill, { paddingBottom: covered }]}>
      <ScrollView {...props} />
    </View>
  );
}

/** Keeps the field in use above the keyboard. Both systems scroll to it themselves once there is room. */
export function KeyboardScrollView(props: ScrollViewProps) {
  // A touch on a button while the keyboard is there presses it.
  const common: ScrollViewProps = { keyboardShouldPersistTaps: "handled", ...props };
  return Platform.OS === "ios" ? (
    <ScrollView automaticallyAdjustKeyboardInsets {...common} />
  ) : (
    <AndroidScrollView {...common} />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
