// Pages that turn by themselves or with a swipe. After the last page comes the first.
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
import { canUseNativeDriver } from "@/platform/device/os";
import { swallowClick } from "@/platform/input/dragEnd";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export interface LoopingPagerHandle {
  next(): void;
}

interface LoopingPagerProps {
  ref?: Ref<LoopingPagerHandle>;
  /** The width of a page. */
  width: number;
  /** The time until the next page, in ms. Without it, pages don't turn by themselves. */
  dwell?: number;
  /** Called with the index of each page that is shown, from the first one on. */
  onTurn: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const GLIDE_MS = 300;
/** In points. A touch that moves less is a press, or scrolls the view around the pager. */
const SLOP = 8;
/**
 * A pull over this part of a page's width turns the page. After a shorter one, the page glides back, unless the pull
 * was faster than `MIN_SPEED`.
 */
const MIN_PULL = 0.25;
const MIN_SPEED = 0.3;

const wrap = (place: number, count: number) => ((place % count) + count) % count;

interface PagerState {
  count: number;
  width: number;
  place: number;
  setPlace(place: number): void;
}

/** Returns 1 for the next page, -1 for the previous one, or 0. */
function pagesTurned({ dx, vx }: { dx: number; vx: number }, width: number): number {
  const isSwipe = Math.abs(dx) > MIN_PULL * width || (Math.abs(vx) > MIN_SPEED && vx * dx > 0);
  return isSwipe ? -Math.sign(dx) : 0;
}

function useSwipe(position: Animated.Value, pager: PagerState) {
  const [isDragged, setIsDragged] = useState(false);
  const latest = useRef(pager);
  latest.current = pager;
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        latest.current.count > 1 && Math.abs(dx) > SLOP && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant: () => setIsDragged(true),
      onPanResponderMove: (_event, { dx }) => position.setValue(latest.current.place - dx / latest.current.width),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_event, gesture) => {
        swallowClick();
        const { place, width, setPlace } = latest.current;
        setPlace(place + pagesTurned(gesture, width));
        setIsDragged(false);
      },
      onPanResponderTerminate: () => setIsDragged(false),
    }),
  );
  return { isDragged, panHandlers: responder.panHandlers };
}

export function LoopingPager({ ref, width, dwell, onTurn, style, children }: LoopingPagerProps) {
  const pages = Children.toArray(children);
  const count = pages.length;
  /** Not an index: it keeps counting after the last page, and below 0. */
  const [place, setPlace] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  const { isDragged, panHandlers } = useSwipe(position, { count, width, place, setPlace });
  const current = wrap(place, count);
  useImperativeHandle(ref, () => ({ next: () => setPlace((before) => before + 1) }), []);

  useEffect(() => {
    if (isDragged || count < 2) return;
    Animated.timing(position, { toValue: place, duration: GLIDE_MS, useNativeDriver: canUseNativeDriver() }).start();
    if (!dwell) return;
    const timer = setTimeout(() => setPlace(place + 1), dwell);
    return () => clearTimeout(timer);
  }, [isDragged, count, place, dwell, position]);

  const reportTurn = useEffectEvent(onTurn);
  useEffect(() => void reportTurn(current), [current]);

  /**
   * Returns the horizontal position of a page. One page is on the left of the visible one, all others are on the right.
   */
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
