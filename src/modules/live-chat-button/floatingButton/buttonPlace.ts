// Where the floating chat button stands before the customer moves it, and how far he can.
import { os, type Size } from "@/platform/device/os";

export interface Surroundings {
  window: Size;
  statusBar: number;
  topBar: number;
  isTopBarVisible: boolean;
  /** What bars and the phone's edges take of the window's height. */
  covered: number;
}

export interface ButtonSize {
  renderSize: number;
  paddingHorizontal: number;
  paddingVertical: number;
}

/** Phones of these heights have no home button, but a strip in its place. */
const isTall = ({ width, height }: Size) => [width, height].some((length) => length === 812 || length === 896);

function tabBarHeight(window: Size): number {
  if (os() === "android") return 56;
  return isTall(window) ? 84 : 50;
}

/** What lies below the button's place, or above the screen that the button is on. */
function barsOf({ window, statusBar, topBar, isTopBarVisible, covered }: Surroundings): number {
  if (os() === "ios") return isTopBarVisible ? covered : tabBarHeight(window);
  return statusBar + (isTopBarVisible ? topBar : 0) + tabBarHeight(window);
}

export function buttonPlace(surroundings: Surroundings, button: ButtonSize): { left: number; top: number } {
  const { width, height } = surroundings.window;
  const { renderSize, paddingHorizontal, paddingVertical } = button;
  return {
    left: width - renderSize - paddingHorizontal,
    top: height - renderSize - barsOf(surroundings) - paddingVertical,
  };
}

/** Whether a finger at this height lets the button go where it can be reached again. */
export function isInDragRange(moveY: number, surroundings: Surroundings, renderSize: number): boolean {
  const { window, statusBar, isTopBarVisible, covered } = surroundings;
  const [above, below] = isTopBarVisible ? [0, covered] : [statusBar, tabBarHeight(window)];
  return moveY >= above + renderSize / 2 && moveY <= window.height - below - renderSize / 2;
}
