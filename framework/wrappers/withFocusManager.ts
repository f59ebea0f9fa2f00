import type { Wrapper } from "./wrapper";

/** Does nothing: `platform/navigation/FocusRestorer.tsx` manages the focus of all screens. */
export const withFocusManager: Wrapper = (screen) => screen;
