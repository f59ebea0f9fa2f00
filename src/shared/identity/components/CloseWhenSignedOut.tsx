import { useEffect } from "react";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { closeScreen } from "@/src/utils/closeScreen";

/**
 * Replaces a PIN screen that is open while nobody is signed in, and closes it. There is no customer whose PIN it could
 * check or store.
 */
export function CloseWhenSignedOut({ componentId }: { componentId: string }) {
  useEffect(() => {
    closeScreen(componentId);
  }, [componentId]);
  return <AppDefaultBg />;
}
