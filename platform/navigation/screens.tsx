// The system's own containers for screens.
export { Screen, ScreenContainer, ScreenStack } from "react-native-screens";

/** Hides what reaches beyond the view. */
export const clippedStyle = { overflow: "hidden" } as const;
