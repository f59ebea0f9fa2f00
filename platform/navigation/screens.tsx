// The system's own containers for screens.
export { Screen, ScreenContainer, ScreenStack } from "react-native-screens";

/** Nothing shows outside. */
export const clipped = { overflow: "hidden" } as const;
