import { pop, popTo } from "@/framework/navigation/navigationService";
import { currentTree, isOpenScreen } from "@/platform/navigation/navigation";
import type { Screen } from "@/platform/navigation/tree";

/**
 * Closes all pages of a claim, in all tabs. In the stack of `componentId`, the customer returns to the screen before
 * the first of them.
 */
export function closeClaimPages(claimId: string, componentId: string): void {
  const isMeant = ({ passProps }: Screen) => "claimId" in passProps && passProps.claimId === claimId;
  const { tabs, modals } = currentTree();
  const stacks = [...tabs, ...modals];
  const own = stacks.find((stack) => stack.some(({ id }) => id === componentId)) ?? [];
  const before = own[own.findIndex(isMeant) - 1];
  if (before) popTo(before.id);
  for (const { id } of stacks.flat().filter(isMeant)) if (isOpenScreen(id)) pop(id);
}
