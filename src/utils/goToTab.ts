// Leads to the first screen of a feature's tab.
import { delay } from "es-toolkit/promise/delay";
import { dismissAllModals, popToRoot, setCurrentTabIndex } from "@/framework/navigation/navigationService";
import { actionRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getComponentId, getTabIndexByModule } from "@/framework/system/navigationSelectors";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { isInModal } from "@/platform/navigation/navigation";

const CHECKS = 50;
/** So short that nobody opens a page there in between: it would be closed. */
const CHECK_MS = 50;

const selectedTab = () => actionRegistry.getActionByName("getSelectedTabIndex")?.(store.getState()) ?? 0;

/** The tab's screen is known once it's in view. Who has gone elsewhere by then is left alone. */
async function popWhenShown(tab: number, previousId: string): Promise<void> {
  for (let check = 0; check < CHECKS; check += 1) {
    await delay(CHECK_MS);
    const state = store.getState();
    if (selectedTab() !== tab || !getIsUnlocked(state)) return;
    const componentId = getComponentId(state);
    if (componentId === previousId) continue;
    popToRoot(componentId);
    return;
  }
}

/** `componentId` is the screen that the customer leaves. A feature without a tab leads to the first one. */
export function goToTab(moduleName: string, componentId: string): void {
  const tab = getTabIndexByModule(store.getState(), moduleName);
  const isSelected = tab === selectedTab();
  // A modal covers all tabs.
  if (isInModal(componentId)) dismissAllModals();
  else if (isSelected) {
    popToRoot(componentId);
    return;
  }
  if (!isSelected) setCurrentTabIndex(tab);
  popWhenShown(tab, componentId);
}
