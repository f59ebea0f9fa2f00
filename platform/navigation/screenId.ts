import { createContext, useContext } from "react";

/** The id of the screen or overlay around a component. */
export const ScreenId = createContext<string | undefined>(undefined);

/** The id of the screen in front, even if a dialog covers it. */
export const FrontScreenId = createContext<string | undefined>(undefined);

/** The id of the screen that screen readers can read. "" if something covers it. */
export const ReadableScreenId = createContext<string | undefined>(undefined);

/** Returns true if screen readers can read the component. They can't read other tabs, or anything behind a dialog. */
export const useIsReadable = (): boolean => useContext(ScreenId) === useContext(ReadableScreenId);

/** Returns true if the component belongs to the screen in front. */
export const useIsInFront = (): boolean => useContext(ScreenId) === useContext(FrontScreenId);
