import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { actionRegistry } from "@/framework/registries";
import { withBackPressToExit } from "@/framework/wrappers/withBackPressToExit";
import { withTimeout } from "@/framework/wrappers/withTimeout";

/**
 * What the screen of a customer's tab has around it: the way out of the app by Android's back key, the idle lock, and
 * the pages for upgrades and maintenance. Those are the system's; without it the screen shows all the same.
 */
export function tabScreen(screen: ScreenComponent): ScreenComponent {
  const wrapped = withTimeout(withBackPressToExit(screen));
  return actionRegistry.getActionByName("wrapAppUpdateHOC")?.()(wrapped) ?? wrapped;
}
