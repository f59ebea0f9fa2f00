// Stores the panels that open over the app. `PanelHost` renders them, with the newest on top.
import { type ReactNode, useSyncExternalStore } from "react";
import { blockTaps } from "../input/TapBlocker";
import { Listeners } from "../listeners";
import { onReset } from "../simulator";

interface Panel {
  id: number;
  element: ReactNode;
  /** True if nothing behind the panel gets touches. */
  takesAllTouches: boolean;
}

let panels: readonly Panel[] = [];
let lastId = 0;
const changes = new Listeners<void>();

const barriers = (list: readonly Panel[]) => list.filter((panel) => panel.takesAllTouches).length;

function replace(next: readonly Panel[]): void {
  if (barriers(next) !== barriers(panels)) blockTaps();
  panels = next;
  changes.call();
}

/** Shows an element. Returns a function that removes it. */
export function showPanel(element: ReactNode, { takesAllTouches = true } = {}): () => void {
  lastId += 1;
  const id = lastId;
  replace([...panels, { id, element, takesAllTouches }]);
  return () => replace(panels.filter((panel) => panel.id !== id));
}

export const usePanels = (): readonly Panel[] =>
  useSyncExternalStore(
    (listener) => changes.add(listener),
    () => panels,
  );

onReset(() => replace([]));
