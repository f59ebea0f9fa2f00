// A sheet that lies over the lower part of a screen and is pulled up to cover nearly all of it.
import { clamp } from "es-toolkit/math/clamp";
import { type ReactNode, useEffect, useLayoutEffect, useReducer, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, PanResponder, ScrollView, type View } from "react-native";
import { isKeyboardFocus, useScreenReader } from "@/platform/accessibility/accessibilitySettings";
import { nativeDriver } from "@/platform/device/os";
import { onMousePull } from "@/platform/input/pullEnd";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { useStartAtTop } from "./useStartAtTop";

interface Props {
  /** How much of the sheet shows. */
  collapsed: number;
  expanded: number;
  isExpanded: boolean;
  /** How far the sheet is from its highest place: what is behind it can move with it. */
  position: Animated.Value;
  /** The customer has pulled it up or down. */
  onMove(isExpanded: boolean): void;
  /** Lies behind the content. */
  background: ReactNode;
  /** Stays above the content while that scrolls. */
  handle: ReactNode;
  children: ReactNode;
}

/** A finger isn't still while it presses. */
const TREMBLE = 6;
/** How long a sheet that is let go keeps its speed, in ms. */
const GLIDE = 150;

const isVertical = (way: number, across: number) => Math.abs(way) > Math.max(TREMBLE, Math.abs(across));

const isAtTop = ({ contentOffset }: NativeScrollEvent) => contentOffset.y <= 0;
const canScroll = ({ contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height > layoutMeasurement.height;

function usePull({ collapsed, expanded, isExpanded, position, onMove }: Props) {
  /** How far the sheet is from the top of its way when it's down. */
  const way = expanded - collapsed;
  const offset = useRef(0);

  const glideTo = (toValue: number) =>
    Animated.timing(position, { toValue, duration: 250, useNativeDriver: nativeDriver() }).start();

  const goal = isExpanded ? 0 : way;
  const wasExpanded = useRef(isExpanded);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the state and the measures, however they change
  useLayoutEffect(() => {
    // It only glides when it's opened or closed. What lies behind it never waits for it to get out of the way.
    if (wasExpanded.current === isExpanded) {
      position.setValue(goal);
      // Phones move the picture alone, and would go on looking for the cards where they were.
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
      /** Before the content gets it: down at its top, and any way while the sheet is down. */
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
  // What shows of it when it's down is the beginning.
  const start = useStartAtTop(!isExpanded);
  const beganAtTop = useRef(false);
  // Phones scroll to what their screen reader goes to, as far as they see where the content ends.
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
        // A keyboard also reaches what lies below the screen's edge.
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
        // Some phones give the finger to the content at once. Then a pull that moves nothing was one down.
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
