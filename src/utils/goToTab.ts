// Leads to the first screen of a tab, whatever lies over it.
import { dismissAllModals, findTab, returnToTab } from "@/framework/navigation/navigationService";

export function showTab(index: number): void {
  returnToTab(index);
  dismissAllModals();
}

/** A feature without a tab leads to the first one. */
export const goToTab = (moduleName: string): void => showTab(Math.max(findTab(moduleName), 0));
