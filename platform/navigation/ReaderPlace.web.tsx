// In the browser only the keyboard has a place, and covered screens keep it.
import type { ReactNode } from "react";

export const tellScreenAppeared = undefined;
export const withReaderPlace = (screen: ReactNode): ReactNode => screen;
