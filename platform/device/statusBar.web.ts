// Stores the options. `host/StatusBar.web.tsx` draws the bar.
import { useSyncExternalStore } from "react";
import { Listeners } from "../listeners";
import { onReset, recordCall } from "../simulator";
import type { StatusBarOptions } from "./statusBar";

const first: Required<StatusBarOptions> = { visible: true, style: "dark" };
const changes = new Listeners<void>();
let current = first;

export function setStatusBar(options: StatusBarOptions): void {
  recordCall("statusBar", "setStatusBar", options);
  current = { visible: options.visible ?? current.visible, style: options.style ?? current.style };
  changes.call();
}

export const useStatusBar = (): Required<StatusBarOptions> =>
  useSyncExternalStore(
    (listener) => changes.add(listener),
    () => current,
  );

onReset(() => {
  current = first;
  changes.call();
});
