import { createContext, useContext, useEffect } from "react";
import { mergeOptions } from "@/framework/navigation/navigationService";

type Style = "dark" | "light";

/** True inside a screen that another page covers, and inside the chat. `useStatusBar` does nothing there. */
export const ScreenCovered = createContext(false);

const setStyle = (componentId: string, style: Style) =>
  mergeOptions({ componentId }, { statusBar: { visible: true, style, backgroundColor: "transparent" } });

/** Shows the status bar over the screen, with dark or light text. */
export function useStatusBar(componentId: string, style: Style): void {
  const isCovered = useContext(ScreenCovered);
  useEffect(() => {
    if (!isCovered) setStyle(componentId, style);
  }, [componentId, style, isCovered]);
}

/** For a page that temporarily covers a screen. When the page closes, the status bar gets its default style again. */
export function useTemporaryStatusBar(componentId: string, style: Style): void {
  useEffect(() => {
    setStyle(componentId, style);
    return () => setStyle(componentId, "light");
  }, [componentId, style]);
}
