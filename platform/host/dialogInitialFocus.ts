import { createContext, type RefObject } from "react";
import type { View } from "react-native";

/** The view that screen readers focus first in the dialog of an overlay. */
export const DialogInitialFocus = createContext<RefObject<View | null> | undefined>(undefined);
