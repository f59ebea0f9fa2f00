import type { Wrapper } from "./wrapper";

/** The place in the chain for what manages a screen's focus. `platform/navigation/FocusRestorer.tsx` does it for all. */
export const withFocusManager: Wrapper = (screen) => screen;
