import { fontScale, windowSize } from "@/platform/device/os";

/** For which the limits were meant. */
const USUAL_WIDTH = 375;

/** Larger letters and narrow phones need more lines for the same words. Only for texts whose place can grow. */
export const lineLimit = (lines: number): number =>
  Math.ceil(lines * fontScale() * Math.max(1, USUAL_WIDTH / windowSize().width));
