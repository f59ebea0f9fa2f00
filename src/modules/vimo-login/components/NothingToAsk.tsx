import { useEffect } from "react";
import { dismissAllModals, pop } from "@/framework/navigation/navigationService";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";

/** Resolves when the screens below are in view again. Features show a passcode screen as a modal, a link pushes it. */
export async function closeScreen(componentId: string): Promise<void> {
  await dismissAllModals();
  await pop(componentId);
}

/** Stands in for a passcode screen that opens, or stays, while nobody is signed in. No passcode would get past it. */
export function NothingToAsk({ componentId }: { componentId: string }) {
  useEffect(() => {
    closeScreen(componentId);
  }, [componentId]);
  return <AppDefaultBg />;
}
