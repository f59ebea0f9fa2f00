// A sheet over the lower part of a screen. The customer pulls it up to cover nearly all of it.
import { clamp } from "es-toolkit/math/clamp";
import { type ReactNode, useEffect, useLayoutEffect, useReducer, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, PanResponder, ScrollView, type View } from "react-native";
import { isKeyboardFocus, useScreenReader } from "@/platform/accessibility/accessibilitySettings";
import { canUseNativeDriver } from "@/platform/device/os";
import { onMouseDrag } from "@/platform/input/dragEnd";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { useScrollToStart } from "./useScrollToStart";

interface Props {
  /** The visible height of the closed sheet. */
  collapsed: number;
  expanded: number;
  isExpanded: boolean;
  /** How far the sheet is below its highest position. The page behind it can move along. */
  position: Animated.Value;
  /** Called when the customer has opened or closed the sheet. */
  onMove(isExpanded: boolean): void;
  /** Rendered behind the content. */
  background: ReactNode;
  /** Stays above the content when it scrolls. */
  handle: ReactNode;
  children: ReactNode;
}

/** How far a finger may move during a press, in points. Beyond that, it pulls the sheet. */
const MIN_PULL = 6;
/** In ms. A released sheet opens or closes as if it kept its speed for this long. */
const GLIDE_MS = 150;

const isVertical = (dy: number, dx: number) => Math.abs(dy) > Math.max(MIN_PULL, Math.abs(dx));

const isAtTop = ({ contentOffset }: NativeScrollEvent) => contentOffset.y <= 0;
const canScroll = ({ contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height > layoutMeasurement.height;

function usePull({ collapsed, expanded, isExpanded, position, onMove }: Props) {
  /** The distance between the open and the closed position. */
  const travel = expanded - collapsed;
  const offset = useRef(0);

  const glideTo = (toValue: number) =>
    Animated.timing(position, { toValue, duration: 250, useNativeDriver: canUseNativeDriver() }).start();

  const goal = isExpanded ? 0 : travel;
  const wasExpanded = useRef(isExpanded);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the state or a measure changes
  useLayoutEffect(() => {
    // Only opening and closing is animated. If the page behind changes its height, the sheet makes room at once.
    if (wasExpanded.current === isExpanded) {
      position.setValue(goal);
      // Phones move only the native view. Without a new render, they would look for pressed cards at the old position.
      redraw();
    } else glideTo(goal);
    wasExpanded.current = isExpanded;
  }, [isExpanded, goal]);

  const latest = useRef({ travel, isExpanded, onMove, glideTo });
  latest.current = { travel, isExpanded, onMove, glideTo };

  const [gesture] = useState(() => {
    let isHeld = false;
    let start = 0;
    let current = 0;
    return {
      /**
       * Returns true if the sheet takes the gesture before its content does: for all pulls while it's closed, and for a
       * pull down while the content is at its top.
       */
      mayPull: (dy: number, dx: number) =>
        !isHeld && isVertical(dy, dx) && (!latest.current.isExpanded || (dy > 0 && offset.current <= 0)),
      grab(dy: number) {
        isHeld = true;
        position.stopAnimation((value) => {
          current = value;
          start = value - dy;
        });
      },
      pull(dy: number) {
        current = clamp(start + dy, 0, latest.current.travel);
        position.setValue(current);
      },
      release(speed: number) {
        isHeld = false;
        const { travel, isExpanded, onMove, glideTo } = latest.current;
        const isUp = current + speed * GLIDE_MS < travel / 2;
        glideTo(isUp ? 0 : travel);
        if (isUp !== isExpanded) onMove(isUp);
      },
    };
  });

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => gesture.mayPull(dy, dx),
      onPanResponderGrant: (_event, { dy }) => gesture.grab(dy),
      onPanResponderMove: (_event, { dy }) => gesture.pull(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_event, { vy }) => gesture.release(vy),
      onPanResponderTerminate: (_event, { vy }) => gesture.release(vy),
    }),
  );

  const view = useRef<View>(null);
  useEffect(() => {
    const mayPull = (dy: number, dx: number) => {
      const isPull = gesture.mayPull(dy, dx);
      if (isPull) gesture.grab(0);
      return isPull;
    };
    return onMouseDrag(view, { axis: "y", mayPull, onPull: gesture.pull, onRelease: gesture.release });
  }, [gesture]);
  return { view, offset, panHandlers };
}

export function Sheet(props: Props) {
  const { collapsed, expanded, isExpanded, position, onMove, background, handle, children } = props;
  const { view, offset, panHandlers } = usePull(props);
  // A closed sheet shows the beginning of its content.
  const startAtTopProps = useScrollToStart(!isExpanded);
  const beganAtTop = useRef(false);
  // True if a screen reader runs while the sheet is closed. Screen readers scroll to what they read, so the closed
  // sheet can scroll then, and its list ends at the screen's edge.
  const isRead = useScreenReader() && !isExpanded;

  return (
    <Animated.View
      ref={view}
      {...panHandlers}
      style={[styles.sheet, { height: expanded, transform: [{ translateY: position }] }]}
    >
      {background}
      {handle}
      <ScrollView
        {...startAtTopProps}
        bounces={false}
        overScrollMode="never"
        scrollEnabled={isExpanded || isRead}
        showsVerticalScrollIndicator={false}
        style={isRead && { marginBottom: expanded - collapsed }}
        // The keyboard focus can reach content below the screen's edge. The sheet opens then.
        onFocus={(event) => {
          if (!isExpanded && isKeyboardFocus(event)) onMove(true);
        }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        onScrollBeginDrag={({ nativeEvent }) => {
          beganAtTop.current = isAtTop(nativeEvent);
        }}
        // On some phones the content receives the pull before the sheet can take it. If the content was at its top and
        // didn't scroll, the customer has pulled the sheet down.
        onScrollEndDrag={({ nativeEvent }) => {
          if (beganAtTop.current && isAtTop(nativeEvent) && canScroll(nativeEvent)) onMove(false);
        }}
      >
        {children}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: { position: "absolute", right: 0, bottom: 0, left: 0, userSelect: "none" },
});
