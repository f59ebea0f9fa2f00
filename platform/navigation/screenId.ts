import { createContext, useContext } from "react";

/** Of the screen or overlay around a component. */
export const ScreenId = createContext<string | undefined>(undefined);

/** Of the one in front, though a dialog may lie over it. */
export const FrontScreenId = createContext<string | undefined>(undefined);

/** Of the one where screen readers are. An empty one is nobody's. */
export const ReadScreenId = createContext<string | undefined>(undefined);

/** Whether screen readers get to a component. They get to no other tab, and nowhere below what takes all touches. */
export const useIsReadable = (): boolean => useContext(ScreenId) === useContext(ReadScreenId);

/** Whether it belongs to the screen in front. */
export const useIsInFront = (): boolean => useContext(ScreenId) === useContext(FrontScreenId);
