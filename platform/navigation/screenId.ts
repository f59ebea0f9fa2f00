import { createContext } from "react";

/** Of the screen or overlay around a component. */
export const ScreenId = createContext<string | undefined>(undefined);
