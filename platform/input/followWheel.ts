import { listenTo } from "../listenTo";
import type { Axis } from "./mouseDrag";

/** In ms. After a longer pause, the next event begins a new turn. */
const PAUSE = 150;

interface Wheel {
  axis: Axis;
  /** The distance between two items. */
  pitch: number;
  /**
   * Called with the number of items that the wheel has turned so far, and with the list's offset before the turn. The
   * number is at least 1, or at most -1 if the wheel turns back.
   */
  onTurn(items: number, from: number): void;
}

/**
 * Lets a mouse wheel or a trackpad move a list item by item. Without this, a single step of a wheel would be too short
 * to leave an item.
 */
export function followWheel(list: HTMLElement, { axis, pitch, onTurn }: Wheel): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let from = 0;
  let way = 0;
  let items = 0;

  /** Returns false at the end of the list, so that the page around it scrolls. */
  function start(along: number): boolean {
    from = axis === "x" ? list.scrollLeft : list.scrollTop;
    way = 0;
    items = 0;
    const end = axis === "x" ? list.scrollWidth - list.clientWidth : list.scrollHeight - list.clientHeight;
    return along < 0 ? from > 0 : from < end - 1;
  }

  function turn(event: WheelEvent) {
    const [along, across] = axis === "x" ? [event.deltaX, event.deltaY] : [event.deltaY, event.deltaX];
    if (Math.abs(along) <= Math.abs(across)) return;
    if (!timer && !start(along)) return;
    event.preventDefault();
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
    }, PAUSE);
    way += along;
    const turned = Math.sign(way) * Math.max(1, Math.round(Math.abs(way) / pitch));
    if (turned === items) return;
    items = turned;
    onTurn(items, from);
  }

  const end = listenTo(list, { wheel: turn }, { passive: false });
  return () => {
    clearTimeout(timer);
    end();
  };
}
