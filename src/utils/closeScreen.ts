import { dismissAllModals, pop } from "@/framework/navigation/navigationService";

/** Resolves when the screens below are in view again. Features show the screen as a modal, a link pushes it. */
export async function closeScreen(componentId: string): Promise<void> {
  await dismissAllModals();
  await pop(componentId);
}
