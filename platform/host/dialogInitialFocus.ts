import { createContext, type RefObject } from "react";
import type { View } from "react-native";

/** For the dialog inside an overlay: where screen readers begin. */
export const DialogInitialFocus = createContext<RefObject<View | null> | undefined>(undefined);
