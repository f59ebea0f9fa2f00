// Lets a mouse drag things in browsers, as fingers do on phones.
import type { RefObject } from "react";
import type { View } from "react-native";
import { listenTo } from "../listenTo";

export type Axis = "x" | "y";

export interface Grip {
  axis: Axis;
  /**
   * Returns true if the drag may begin. Called at each movement until it does, with the distances along the axis and
   * across it.
   */
  mayPull?(way: number, across: number): boolean;
  /** Called with the distance from the start, in points. */
  onPull(way: number): void;
  /** Called with the speed at the end, in points per ms. It's 0 if the mouse has stopped before. */
  onRelease(speed: number): void;
}

/** In points. The hand moves a little during a click. */
const MIN_DISTANCE = 5;
/** In ms. A mouse that hasn't moved for longer has stopped. */
const STOPPED_AFTER_MS = 60;

/** Prevents the click that browsers send after each drag. */
export function swallowClick(): void {
  setTimeout(listenTo(window, { click: (event) => event.stopPropagation() }, { capture: true }));
}

/** Returns the DOM element of a view. */
export const elementOf = (view: RefObject<View | null>) => view.current as unknown as HTMLElement | null;

export function followMouse(element: HTMLElement, { axis, mayPull, onPull, onRelease }: Grip): () => void {
  const [place, other] = axis === "x" ? (["clientX", "clientY"] as const) : (["clientY", "clientX"] as const);
  let end = () => {};

  function press(start: PointerEvent) {
    if (start.pointerType !== "mouse" || start.button !== 0) return;
    let last = start;
    let speed = 0;
    let isPulled = false;

    function move(event: PointerEvent) {
      const way = event[place] - start[place];
      if (!isPulled) {
        if (Math.abs(way) < MIN_DISTANCE || mayPull?.(way, event[other] - start[other]) === false) return;
        isPulled = true;
        // Tells React Native for the browser that nothing is pressed any more.
        start.target?.dispatchEvent(new Event("dragstart", { bubbles: true }));
      }
      speed = (event[place] - last[place]) / Math.max(1, event.timeStamp - last.timeStamp);
      last = event;
      onPull(way);
    }

    function letGo(event: PointerEvent) {
      end();
      if (!isPulled) return;
      swallowClick();
      onRelease(event.timeStamp - last.timeStamp < STOPPED_AFTER_MS ? speed : 0);
    }

    end = listenTo(window, { pointermove: move, pointerup: letGo, pointercancel: letGo });
  }

  const endPresses = listenTo(element, { pointerdown: press });
  return () => {
    end();
    endPresses();
  };
}

interface Drag {
  axis: Axis;
  onGrab?(): void;
  /** Called with the offset at which the list would stop by itself, and with the one before the drag. */
  onRelease(offset: number, from: number): void;
}

/** In ms. A list that was let go moves on as far as it would get in this time at its last speed. */
const GLIDE_MS = 150;

/** Scrolls a list with the mouse. */
export function dragList(list: HTMLElement, { axis, onGrab, onRelease }: Drag): () => void {
  const offset = axis === "x" ? "scrollLeft" : "scrollTop";
  let from = 0;
  return followMouse(list, {
    axis,
    mayPull() {
      from = list[offset];
      onGrab?.();
      return true;
    },
    onPull(way) {
      list[offset] = from - way;
    },
    onRelease: (speed) => onRelease(list[offset] - speed * GLIDE_MS, from),
  });
}
