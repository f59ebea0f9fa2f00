import { statusBarHeight } from "@/platform/device/os";

/** Returns the distance between the top of the screen and the content of the top bar. */
export const getStatusBarHeight = (): number => statusBarHeight() - 4;
