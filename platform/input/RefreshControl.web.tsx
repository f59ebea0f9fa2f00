// Refreshes a list that is pulled down, which React Native for the browser can't do. The list passes itself as the
// child, and moves down while a finger or a mouse pulls it.
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View, type ViewStyle } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { listenTo } from "../listenTo";
import { elementOf, followMouse } from "./mouseDrag";

/** In points. If the list has moved this far, letting go starts the refresh. */
const ENOUGH = 64;
/** The list moves half as far as the finger, up to a limit. */
const stretch = (way: number) => Math.min(way / 2, ENOUGH * 1.5);

type Props = RefreshControlProps & { children?: ReactNode };

export function RefreshControl(props: Props) {
  const { refreshing, onRefresh, tintColor, colors, title, titleColor, enabled = true, children } = props;
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);

  const release = useEffectEvent(() => {
    setPulled(0);
    if (pulled >= ENOUGH && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    const element = elementOf(frame);
    if (!element || !enabled) return;
    const isAtTop = () => element.lastElementChild?.scrollTop === 0;
    const pull = (way: number) => setPulled(stretch(Math.max(0, way)));
    const endMouse = followMouse(element, {
      axis: "y",
      mayPull: (way) => way > 0 && isAtTop(),
      onPull: pull,
      onRelease: () => release(),
    });

    let start = 0;
    const move = (event: TouchEvent) => {
      const y = event.touches[0]?.clientY ?? 0;
      if (event.type === "touchstart" || !isAtTop()) start = y;
      if (y <= start) return;
      // Otherwise, the browser would scroll the whole page.
      event.preventDefault();
      pull(y - start);
    };
    const touches = { touchstart: move, touchmove: move, touchend: () => release() };
    const endTouches = listenTo(element, touches, { passive: false });
    return () => {
      endMouse();
      endTouches();
    };
  }, [enabled]);

  const height = refreshing ? ENOUGH : pulled;
  return (
    <View ref={frame} style={styles.frame}>
      <View style={[styles.sign, { height }, !pulled && styles.springing]}>
        {height > 0 && (
          <>
            <ActivityIndicator
              color={tintColor ?? colors?.[0]}
              animating={refreshing || pulled >= ENOUGH}
              hidesWhenStopped={false}
            />
            {title ? <ScaledText style={[styles.title, { color: titleColor }]}>{title}</ScaledText> : null}
          </>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Doesn't change the list's place and size. */
  frame: { display: "contents" },
  sign: { flexShrink: 0, alignItems: "center", justifyContent: "flex-end", gap: 4, overflow: "hidden" },
  springing: { transition: "height 0.2s" } as ViewStyle,
  title: { fontSize: 12, lineHeight: 18, marginBottom: 4 },
});
