import { pop, popTo } from "@/framework/navigation/navigationService";
import { currentTree, isOpenScreen } from "@/platform/navigation/navigation";
import type { Screen } from "@/platform/navigation/tree";

/**
 * Closes all pages of a claim, in all tabs. In the stack of `componentId`, the customer returns to the screen before
 * the first of them.
 */
export function closeClaimPages(claimId: string, componentId: string): void {
  const isClaimPage = ({ passProps }: Screen) => "claimId" in passProps && passProps.claimId === claimId;
  const { tabs, modals } = currentTree();
  const stacks = [...tabs, ...modals];
  const currentStack = stacks.find((stack) => stack.some(({ id }) => id === componentId)) ?? [];
  const before = currentStack[currentStack.findIndex(isClaimPage) - 1];
  if (before) popTo(before.id);
  for (const { id } of stacks.flat().filter(isClaimPage)) if (isOpenScreen(id)) pop(id);
}
