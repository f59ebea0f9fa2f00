import { statusBarHeight } from "@/platform/device/os";

/** How far the top bar's content keeps from the upper edge. */
export const getStatusBarHeight = (): number => statusBarHeight() - 4;
