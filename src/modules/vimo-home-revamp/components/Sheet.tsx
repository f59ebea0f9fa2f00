// A sheet that lies over the lower part of a screen and is pulled up to cover nearly all of it.
import { clamp } from "es-toolkit/math/clamp";
import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  Animated,
  type NativeScrollEvent,
  PanResponder,
  type PanResponderGestureState,
  ScrollView,
} from "react-native";
import { nativeDriver } from "@/platform/os";
import { forgetPress } from "@/platform/pullEnd";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  /** How much of the sheet shows. */
  collapsed: number;
  expanded: number;
  isExpanded: boolean;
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

const isVertical = ({ dx, dy }: PanResponderGestureState) => Math.abs(dy) > Math.max(TREMBLE, Math.abs(dx));

const isAtTop = ({ contentOffset }: NativeScrollEvent) => contentOffset.y <= 0;
const canScroll = ({ contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height > layoutMeasurement.height;

function usePull({ collapsed, expanded, isExpanded, onMove }: Props) {
  /** How far the sheet is from the top of its way when it's down. */
  const way = expanded - collapsed;
  const [position] = useState(() => new Animated.Value(isExpanded ? 0 : way));
  const offset = useRef(0);
  const start = useRef(0);

  const glideTo = (toValue: number) =>
    Animated.timing(position, { toValue, duration: 250, useNativeDriver: nativeDriver() }).start();

  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the state and the measures, however they change
  useEffect(() => glideTo(isExpanded ? 0 : way), [isExpanded, way]);

  const latest = useRef({ way, isExpanded, onMove, glideTo });
  latest.current = { way, isExpanded, onMove, glideTo };

  const [{ panHandlers }] = useState(() => {
    const placeOf = (dy: number) => clamp(start.current + dy, 0, latest.current.way);
    const letGo = ({ dy, vy }: PanResponderGestureState) => {
      const { way, isExpanded, onMove, glideTo } = latest.current;
      forgetPress();
      const isUp = placeOf(dy) + vy * GLIDE < way / 2;
      glideTo(isUp ? 0 : way);
      if (isUp !== isExpanded) onMove(isUp);
    };
    return PanResponder.create({
      // Before the content gets it: down at its top, and any way while the sheet is down.
      onMoveShouldSetPanResponderCapture: (_event, pull) =>
        isVertical(pull) && (!latest.current.isExpanded || (pull.dy > 0 && offset.current <= 0)),
      onPanResponderGrant: (_event, { dy }) => {
        position.stopAnimation((value) => {
          start.current = value - dy;
        });
      },
      onPanResponderMove: (_event, { dy }) => position.setValue(placeOf(dy)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_event, pull) => letGo(pull),
      onPanResponderTerminate: (_event, pull) => letGo(pull),
    });
  });
  return { position, offset, panHandlers };
}

export function Sheet(props: Props) {
  const { expanded, isExpanded, onMove, background, handle, children } = props;
  const { position, offset, panHandlers } = usePull(props);
  const content = useRef<ScrollView>(null);
  const beganAtTop = useRef(false);

  // What shows of it when it's down is the beginning.
  useEffect(() => {
    if (!isExpanded) content.current?.scrollTo({ y: 0, animated: false });
  }, [isExpanded]);

  return (
    <Animated.View {...panHandlers} style={[styles.sheet, { height: expanded, transform: [{ translateY: position }] }]}>
      {background}
      {handle}
      <ScrollView
        ref={content}
        bounces={false}
        overScrollMode="never"
        scrollEnabled={isExpanded}
        showsVerticalScrollIndicator={false}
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
