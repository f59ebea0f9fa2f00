import { fontScale, windowSize } from "@/platform/device/os";

/** The screen width for which the line limits were designed, in points. */
const DESIGN_WIDTH = 375;

/** Returns more than `lines` for large fonts and narrow screens. Only for texts whose container can grow. */
export const lineLimit = (lines: number): number =>
  Math.ceil(lines * fontScale() * Math.max(1, DESIGN_WIDTH / windowSize().width));
