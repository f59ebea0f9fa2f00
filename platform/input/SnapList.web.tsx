// Uses the browser's scroll snapping. Adds what that lacks: a report when the list stops, dragging with the mouse, and
// single steps of the mouse wheel.
import { Children, isValidElement, useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { listenTo } from "../listenTo";
import { followWheel } from "./followWheel";
import { itemAtRest } from "./itemAtRest";
import { type Axis, dragList, elementOf } from "./mouseDrag";
import type { SnapListProps } from "./SnapList";

/** In ms. After this time without a scroll event, the list has stopped. */
const STILL = 120;

function glideTo(list: HTMLElement | null, axis: Axis, offset: number): void {
  list?.scrollTo({ [axis === "x" ? "left" : "top"]: offset, behavior: "smooth" });
}

export function SnapList(props: SnapListProps) {
  const { ref, pitch, horizontal = false, isPaged = false, onRest, style, contentStyle, children } = props;
  const view = useRef<View>(null);
  const isHeld = useRef(false);
  /**
   * True if `scrollTo` was called while the customer held the list. When they let go, `onRest` must report the item.
   */
  const isMissed = useRef(false);
  const items = Children.toArray(children);
  const axis = horizontal ? "x" : "y";

  useImperativeHandle(ref, () => ({
    scrollTo(index) {
      isMissed.current = isHeld.current;
      if (!isHeld.current) glideTo(elementOf(view), axis, index * pitch);
    },
  }));

  const rest = useEffectEvent((list: HTMLElement) => {
    const offset = horizontal ? list.scrollLeft : list.scrollTop;
    const end = horizontal ? list.scrollWidth - list.clientWidth : list.scrollHeight - list.clientHeight;
    onRest(itemAtRest({ offset, end, pitch, count: items.length }));
  });

  useEffect(() => {
    const list = elementOf(view);
    if (!list) return;
    let timer: ReturnType<typeof setTimeout> | undefined;

    function settle() {
      if (!list || isHeld.current) return;
      timer = undefined;
      list.style.scrollSnapType = `${axis} mandatory`;
      rest(list);
    }
    function wait() {
      clearTimeout(timer);
      timer = setTimeout(settle, STILL);
    }
    function hold() {
      isHeld.current = true;
    }
    function letGo() {
      isHeld.current = false;
      if (timer || isMissed.current) wait();
      isMissed.current = false;
    }
    function moveBy(count: number, from: number) {
      const step = isPaged ? Math.max(-1, Math.min(count, 1)) : count;
      glideTo(list, axis, (Math.round(from / pitch) + step) * pitch);
    }

    const endDrag = dragList(list, {
      axis,
      onGrab() {
        hold();
        // With snapping, the list would jump from item to item during a drag.
        list.style.scrollSnapType = "none";
      },
      onRelease(offset, from) {
        letGo();
        moveBy(Math.round((offset - from) / pitch), from);
      },
    });
    const endWheel = followWheel(list, { axis, pitch, onTurn: moveBy });
    const touches = { touchstart: hold, touchend: letGo, touchcancel: letGo };
    const endListening = listenTo(list, { scroll: wait, ...touches }, { passive: true });
    return () => {
      clearTimeout(timer);
      endDrag();
      endWheel();
      endListening();
    };
  }, [axis, pitch, isPaged]);

  const item = [horizontal ? { width: pitch } : { height: pitch }, styles.item, isPaged && styles.page];
  return (
    <View ref={view} style={[horizontal ? styles.row : styles.column, styles.list, style]}>
      <View style={[horizontal && styles.line, contentStyle]}>
        {items.map((child) => (
          <View key={isValidElement(child) ? child.key : undefined} style={item}>
            {child}
          </View>
        ))}
      </View>
    </View>
  );
}

/** For styles that React Native's types don't know. In browsers, React Native passes them on. */
const css = (style: Record<string, string | number>) => style as ViewStyle;

const styles = StyleSheet.create({
  list: css({ flexGrow: 1, flexShrink: 1, scrollbarWidth: "none", userSelect: "none" }),
  row: css({ flexDirection: "row", overflowX: "auto", overflowY: "hidden", scrollSnapType: "x mandatory" }),
  column: css({ overflowX: "hidden", overflowY: "auto", scrollSnapType: "y mandatory" }),
  line: { flexDirection: "row" },
  item: css({ scrollSnapAlign: "start" }),
  page: css({ scrollSnapStop: "always" }),
});
