// A sheet over the lower part of a screen. The customer pulls it up to cover nearly all of it.
import { clamp } from "es-toolkit/math/clamp";
import { type ReactNode, useEffect, useLayoutEffect, useReducer, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, PanResponder, ScrollView, type View } from "react-native";
import { isKeyboardFocus, useScreenReader } from "@/platform/accessibility/accessibilitySettings";
import { nativeDriver } from "@/platform/device/os";
import { onMousePull } from "@/platform/input/pullEnd";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { useStartAtTop } from "./useStartAtTop";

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

/** How far a finger may move during a press. */
const TREMBLE = 6;
/** How long a released sheet keeps its speed, in ms. */
const GLIDE = 150;

const isVertical = (way: number, across: number) => Math.abs(way) > Math.max(TREMBLE, Math.abs(across));

const isAtTop = ({ contentOffset }: NativeScrollEvent) => contentOffset.y <= 0;
const canScroll = ({ contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height > layoutMeasurement.height;

function usePull({ collapsed, expanded, isExpanded, position, onMove }: Props) {
  /** The distance between the open and the closed position. */
  const way = expanded - collapsed;
  const offset = useRef(0);

  const glideTo = (toValue: number) =>
    Animated.timing(position, { toValue, duration: 250, useNativeDriver: nativeDriver() }).start();

  const goal = isExpanded ? 0 : way;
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

  const latest = useRef({ way, isExpanded, onMove, glideTo });
  latest.current = { way, isExpanded, onMove, glideTo };

  const [hand] = useState(() => {
    let isHeld = false;
    let start = 0;
    let place = 0;
    return {
      /**
       * Returns true if the sheet takes the gesture before its content does: for all pulls while it's closed, and for a
       * pull down while the content is at its top.
       */
      mayPull: (way: number, across: number) =>
        !isHeld && isVertical(way, across) && (!latest.current.isExpanded || (way > 0 && offset.current <= 0)),
      grab(way: number) {
        isHeld = true;
        position.stopAnimation((value) => {
          place = value;
          start = value - way;
        });
      },
      pull(way: number) {
        place = clamp(start + way, 0, latest.current.way);
        position.setValue(place);
      },
      letGo(speed: number) {
        isHeld = false;
        const { way, isExpanded, onMove, glideTo } = latest.current;
        const isUp = place + speed * GLIDE < way / 2;
        glideTo(isUp ? 0 : way);
        if (isUp !== isExpanded) onMove(isUp);
      },
    };
  });

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => hand.mayPull(dy, dx),
      onPanResponderGrant: (_event, { dy }) => hand.grab(dy),
      onPanResponderMove: (_event, { dy }) => hand.pull(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_event, { vy }) => hand.letGo(vy),
      onPanResponderTerminate: (_event, { vy }) => hand.letGo(vy),
    }),
  );

  const view = useRef<View>(null);
  useEffect(() => {
    const mayPull = (way: number, across: number) => {
      const isPull = hand.mayPull(way, across);
      if (isPull) hand.grab(0);
      return isPull;
    };
    return onMousePull(view, { axis: "y", mayPull, onPull: hand.pull, onRelease: hand.letGo });
  }, [hand]);
  return { view, offset, panHandlers };
}

export function Sheet(props: Props) {
  const { collapsed, expanded, isExpanded, position, onMove, background, handle, children } = props;
  const { view, offset, panHandlers } = usePull(props);
  // A closed sheet shows the beginning of its content.
  const start = useStartAtTop(!isExpanded);
  const beganAtTop = useRef(false);
  // Phones scroll to what the screen reader reads. So the closed sheet can scroll, too, and its list ends at the
  // screen's edge.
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
        {...start}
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
        // Some phones give the gesture to the content at once. If that didn't scroll, the customer has pulled the sheet
        // down.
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
