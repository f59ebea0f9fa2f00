import { useEffect } from "react";
import { mergeOptions } from "@/framework/navigation/navigationService";

/** Shows the status bar over the screen, with dark or light text. */
export function useStatusBar(componentId: string, style: "dark" | "light"): void {
  useEffect(() => {
    mergeOptions({ componentId }, { statusBar: { visible: true, style, backgroundColor: "transparent" } });
  }, [componentId, style]);
}
