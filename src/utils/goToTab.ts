// Leads to the first screen of a tab, whatever lies over it.
import { dismissAllModals, returnToTab } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { getTabIndexByModule } from "@/framework/system/navigationSelectors";

export function showTab(index: number): void {
  returnToTab(index);
  dismissAllModals();
}

/** A feature without a tab leads to the first one. */
export const goToTab = (moduleName: string): void => showTab(getTabIndexByModule(store.getState(), moduleName));
