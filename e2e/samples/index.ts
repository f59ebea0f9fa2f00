// The sample feature: one screen for each thing that a feature can do with the framework.
import { registerCustomOverlayWithRedux } from "@/framework/navigation/navigationService";
import { reducerRegistry, screenRegistry } from "@/framework/registries";
import { withBackPressToExit } from "@/framework/wrappers/withBackPressToExit";
import { configReducer, definition, NOTICE_ID } from "./definition";
import { sampleLock } from "./lock";
import { aloneScreen } from "./screens/Alone";
import { claimScreen } from "./screens/Claim";
import { coverScreen } from "./screens/Cover";
import { detailScreen } from "./screens/Detail";
import { homeScreen } from "./screens/Home";
import { Notice } from "./screens/Notice";
import { policyScreen } from "./screens/Policy";
import { settingsScreen } from "./screens/Settings";
import "./texts";

export { appendServerConfig } from "./definition";

/**
 * The web pages and the home sections aren't in this list, as those features register their own
 * screens.
 */
const screens = [
  withBackPressToExit(homeScreen),
  coverScreen,
  settingsScreen,
  policyScreen,
  detailScreen,
  aloneScreen,
  claimScreen,
];

export function init(): void {
  reducerRegistry.register(definition.moduleName, "config", configReducer);
  // Puts `sampleLock` at the system's lock state. It answers the token refresh itself and hands
  // other actions to the app's own lock reducer.
  reducerRegistry.register("system", "lock", sampleLock);
  // The home screen holds the sign-in button, so customers must reach it while signed out. The
  // other screens get the same option.
  for (const screen of screens) screenRegistry.register(screen, { isOpenToAll: true });
  // Home shows the notice by this ID, and the notice dismisses itself by it.
  registerCustomOverlayWithRedux(NOTICE_ID, Notice);
}
