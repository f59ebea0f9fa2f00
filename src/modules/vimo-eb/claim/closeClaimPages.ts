import { pop, popTo } from "@/framework/navigation/navigationService";
import { currentTree, isOpenScreen } from "@/platform/navigation/navigation";
import type { Screen } from "@/platform/navigation/tree";

/** From one of a claim's pages the customer comes back to where he was before the first. Those in other tabs go, too. */
export function closeClaimPages(claimId: string, componentId: string): void {
  const isMeant = ({ passProps }: Screen) => "claimId" in passProps && passProps.claimId === claimId;
  const { tabs, modals } = currentTree();
  const stacks = [...tabs, ...modals];
  const own = stacks.find((stack) => stack.some(({ id }) => id === componentId)) ?? [];
  const before = own[own.findIndex(isMeant) - 1];
  if (before) popTo(before.id);
  for (const { id } of stacks.flat().filter(isMeant)) if (isOpenScreen(id)) pop(id);
}
