import type { Wrapper } from "./wrapper";

/** The place in the chain for what manages a screen's focus. So far the phone does it by itself. */
export const withFocusManager: Wrapper = (screen) => screen;
