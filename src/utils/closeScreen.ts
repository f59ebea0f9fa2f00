import { dismissAllModals, pop } from "@/framework/navigation/navigationService";

/**
 * Closes a screen that was opened as a modal by a feature, or pushed by a link. Resolves when the screens below are
 * visible again.
 */
export async function closeScreen(componentId: string): Promise<void> {
  await dismissAllModals();
  await pop(componentId);
}
