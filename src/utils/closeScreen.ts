import { dismissAllModals, pop } from "@/framework/navigation/navigationService";

/**
 * Closes all modals, and the screen itself if a link has pushed it. Resolves when the screens below are visible again.
 */
export async function closeScreen(componentId: string): Promise<void> {
  await dismissAllModals();
  await pop(componentId);
}
