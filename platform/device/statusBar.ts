// Controls the system's status bar. It's always transparent, and the app draws behind it.
import { setStatusBarHidden, setStatusBarStyle } from "expo-status-bar";

export interface StatusBarOptions {
  visible?: boolean;
  /** The colour of the text: "dark" means dark text. */
  style?: "light" | "dark";
}

export function setStatusBar({ visible, style }: StatusBarOptions): void {
  if (visible !== undefined) setStatusBarHidden(!visible, "fade");
  if (style) setStatusBarStyle(style, true);
}
