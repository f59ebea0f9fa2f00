// Pages that turn by themselves or by a swipe. The first follows the last.
import {
  Children,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { Animated, PanResponder, type StyleProp, View, type ViewStyle } from "react-native";
import { nativeDriver } from "@/platform/device/os";
import { swallowClick } from "@/platform/input/pullEnd";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export interface LoopingPagerHandle {
  next(): void;
}

interface LoopingPagerProps {
  ref?: Ref<LoopingPagerHandle>;
  /** Of a page. */
  width: number;
  /** How long a page stays, in ms. Without it, until the customer turns it. */
  dwell?: number;
  /** Tells the page that comes into view. */
  onTurn: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const GLIDE_MS = 300;
/** A touch that moves less is a press, or scrolls what lies around. */
const SLOP = 8;
/** Of a page. A shorter pull lets it glide back, unless it was quick. */
const MIN_PULL = 0.25;
const QUICK = 0.3;

const wrap = (place: number, count: number) => ((place % count) + count) % count;

interface Hand {
  count: number;
  width: number;
  place: number;
  setPlace(place: number): void;
}

/** How many pages a swipe turns. */
function pagesTurned({ dx, vx }: { dx: number; vx: number }, width: number): number {
  const isMeant = Math.abs(dx) > MIN_PULL * width || (Math.abs(vx) > QUICK && vx * dx > 0);
  return isMeant ? -Math.sign(dx) : 0;
}

function useSwipe(position: Animated.Value, hand: Hand) {
  const [isHeld, setIsHeld] = useState(false);
  const latest = useRef(hand);
  latest.current = hand;
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        latest.current.count > 1 && Math.abs(dx) > SLOP && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant: () => setIsHeld(true),
      onPanResponderMove: (_event, { dx }) => position.setValue(latest.current.place - dx / latest.current.width),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_event, gesture) => {
        swallowClick();
        const { place, width, setPlace } = latest.current;
        setPlace(place + pagesTurned(gesture, width));
        setIsHeld(false);
      },
      onPanResponderTerminate: () => setIsHeld(false),
    }),
  );
  return { isHeld, panHandlers: responder.panHandlers };
}

export function LoopingPager({ ref, width, dwell, onTurn, style, children }: LoopingPagerProps) {
  const pages = Children.toArray(children);
  const count = pages.length;
  /** Counts on beyond the last page, and below the first. */
  const [place, setPlace] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  const { isHeld, panHandlers } = useSwipe(position, { count, width, place, setPlace });
  const current = wrap(place, count);
  useImperativeHandle(ref, () => ({ next: () => setPlace((before) => before + 1) }), []);

  useEffect(() => {
    if (isHeld || count < 2) return;
    Animated.timing(position, { toValue: place, duration: GLIDE_MS, useNativeDriver: nativeDriver() }).start();
    if (!dwell) return;
    const timer = setTimeout(() => setPlace(place + 1), dwell);
    return () => clearTimeout(timer);
  }, [isHeld, count, place, dwell, position]);

  const tell = useEffectEvent(onTurn);
  useEffect(() => void tell(current), [current]);

  /** From one page left of the view to all others right of it. */
  const offsetOf = (index: number) =>
    Animated.multiply(Animated.subtract(Animated.modulo(Animated.subtract(index + 1, position), count), 1), width);
  return (
    <View style={[styles.window, { width }, style]} {...panHandlers}>
      {pages.map((page, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: the pages keep their order
          key={index}
          aria-hidden={index !== current}
          style={[styles.page, { transform: [{ translateX: count > 1 ? offsetOf(index) : 0 }] }]}
        >
          {page}
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: "hidden", userSelect: "none" },
  page: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
});
