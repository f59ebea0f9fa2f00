import { useEffect } from "react";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { closeScreen } from "@/src/utils/closeScreen";

/** Stands in for a passcode screen that opens, or stays, while nobody is signed in. No passcode would get past it. */
export function CloseWhenSignedOut({ componentId }: { componentId: string }) {
  useEffect(() => {
    closeScreen(componentId);
  }, [componentId]);
  return <AppDefaultBg />;
}
