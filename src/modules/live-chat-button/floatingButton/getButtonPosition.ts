// Calculates where the floating chat button is at first, and how far the customer can drag it.
import { os, type Size } from "@/platform/device/os";

export interface ScreenMeasures {
  window: Size;
  statusBar: number;
  topBar: number;
  isTopBarVisible: boolean;
  /** The height of the window minus the height of the screen: the space that bars and the phone's edges take. */
  covered: number;
}

export interface ButtonSize {
  renderSize: number;
  paddingHorizontal: number;
  paddingVertical: number;
}

/** iOS: phones of these heights have a strip at the bottom instead of a home button. */
const isTall = ({ width, height }: Size) => [width, height].some((length) => length === 812 || length === 896);

function tabBarHeight(window: Size): number {
  if (os() === "android") return 56;
  return isTall(window) ? 84 : 50;
}

/** Returns the total height of the bars above and below the screen. */
function getBarsHeight({ window, statusBar, topBar, isTopBarVisible, covered }: ScreenMeasures): number {
  if (os() === "ios") return isTopBarVisible ? covered : tabBarHeight(window);
  return statusBar + (isTopBarVisible ? topBar : 0) + tabBarHeight(window);
}

export function getButtonPosition(surroundings: ScreenMeasures, button: ButtonSize): { left: number; top: number } {
  const { width, height } = surroundings.window;
  const { renderSize, paddingHorizontal, paddingVertical } = button;
  return {
    left: width - renderSize - paddingHorizontal,
    top: height - renderSize - getBarsHeight(surroundings) - paddingVertical,
  };
}

/** Returns true if the customer can still reach the button after dropping it at this height. */
export function isInDragRange(moveY: number, surroundings: ScreenMeasures, renderSize: number): boolean {
  const { window, statusBar, isTopBarVisible, covered } = surroundings;
  const [above, below] = isTopBarVisible ? [0, covered] : [statusBar, tabBarHeight(window)];
  return moveY >= above + renderSize / 2 && moveY <= window.height - below - renderSize / 2;
}
