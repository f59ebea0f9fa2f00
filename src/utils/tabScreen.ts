import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { actionRegistry } from "@/framework/registries";
import { withBackPressToExit } from "@/framework/wrappers/withBackPressToExit";
import { withTimeout } from "@/framework/wrappers/withTimeout";

/**
 * Wraps a screen for signed-in customers. The screen gets the customer's token, and is covered during maintenance and
 * for app upgrades. The system feature provides that cover. If that feature isn't loaded, the screen is never covered.
 */
export function customerScreen(screen: ScreenComponent): ScreenComponent {
  const wrapped = withTimeout(screen);
  return actionRegistry.getActionByName("wrapAppUpdateHOC")?.()(wrapped) ?? wrapped;
}

/** Wraps a tab's screen. Android: pressing the back button twice leaves the app. */
export const tabScreen = (screen: ScreenComponent): ScreenComponent => customerScreen(withBackPressToExit(screen));
