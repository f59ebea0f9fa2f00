// In the browser a mouse pulls things as a finger does on a phone: press, pull, let go.
import type { RefObject } from "react";
import type { View } from "react-native";
import { listenTo } from "../listenTo";

export type Axis = "x" | "y";

export interface Grip {
  axis: Axis;
  /** Asked at the start of a pull, with its way so far, along the axis and across. */
  mayPull?(way: number, across: number): boolean;
  /** The way since the press, in points. */
  onPull(way: number): void;
  /** The speed at the end, in points for each ms. A pull that has stopped has none. */
  onRelease(speed: number): void;
}

/** A hand isn't still while it presses. */
const TREMBLE = 5;
/** A mouse that rests for longer has stopped. */
const HALT = 60;

/** The browser takes press and release for a click. */
export function swallowClick(): void {
  setTimeout(listenTo(window, { click: (event) => event.stopPropagation() }, { capture: true }));
}

/** The element of the page that the browser draws a view as. */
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
        if (Math.abs(way) < TREMBLE || mayPull?.(way, event[other] - start[other]) === false) return;
        isPulled = true;
        // By this event the toolkit knows that nothing is pressed any more.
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
      onRelease(event.timeStamp - last.timeStamp < HALT ? speed : 0);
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
  /** The offset at which the list would stop by itself, and the one before the pull. */
  onRelease(offset: number, from: number): void;
}

/** Time in which a list that is let go loses its speed. */
const GLIDE = 150;

/** Moves a list by the mouse. */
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
    onRelease: (speed) => onRelease(list[offset] - speed * GLIDE, from),
  });
}
