import { windowSize } from "@/platform/device/os";

/** Returns the maximum width of a card, which leaves 16 points at both sides of the window. */
export const maxCardWidth = (): number => windowSize().width - 32;
