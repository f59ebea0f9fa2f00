// Browser: only the keyboard has a focus, and covered screens keep it.
import type { ReactNode } from "react";

export const notifyScreenAppeared = undefined;
export const withFocusRestorer = (screen: ReactNode): ReactNode => screen;
