import { createContext, useContext, useEffect } from "react";
import { mergeOptions } from "@/framework/navigation/navigationService";

type Style = "dark" | "light";

/** True around a screen that another page covers. The status bar is that page's meanwhile. */
export const ScreenCovered = createContext(false);

const dress = (componentId: string, style: Style) =>
  mergeOptions({ componentId }, { statusBar: { visible: true, style, backgroundColor: "transparent" } });

/** Shows the status bar over the screen, with dark or light text. */
export function useStatusBar(componentId: string, style: Style): void {
  const isCovered = useContext(ScreenCovered);
  useEffect(() => {
    if (!isCovered) dress(componentId, style);
  }, [componentId, style, isCovered]);
}

/** For a page in a screen's place: gives the bar back as every screen finds it at first. */
export function useStatusBarMeanwhile(componentId: string, style: Style): void {
  useEffect(() => {
    dress(componentId, style);
    return () => dress(componentId, "light");
  }, [componentId, style]);
}
