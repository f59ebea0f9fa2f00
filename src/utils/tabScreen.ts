import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { actionRegistry } from "@/framework/registries";
import { withBackPressToExit } from "@/framework/wrappers/withBackPressToExit";
import { withTimeout } from "@/framework/wrappers/withTimeout";

/**
 * What a customer's screen has around it: who is signed in, and the pages for upgrades and maintenance. Those are the
 * system's; without it the screen shows all the same.
 */
export function customerScreen(screen: ScreenComponent): ScreenComponent {
  const wrapped = withTimeout(screen);
  return actionRegistry.getActionByName("wrapAppUpdateHOC")?.()(wrapped) ?? wrapped;
}

/** A tab also has the way out of the app by Android's back key. */
export const tabScreen = (screen: ScreenComponent): ScreenComponent => customerScreen(withBackPressToExit(screen));
