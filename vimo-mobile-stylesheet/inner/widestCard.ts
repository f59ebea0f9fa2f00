import { windowSize } from "@/platform/device/os";

/** Cards keep 16 from both sides of the window, also where they would be wider. */
export const widestCard = (): number => windowSize().width - 32;
