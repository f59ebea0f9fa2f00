// Browser: screen readers have no focus of their own that could be restored.
import type { ReactNode } from "react";

export const notifyScreenAppeared = undefined;
export const withFocusRestorer = (screen: ReactNode): ReactNode => screen;
