import { type RefObject, useRef } from "react";
import type { View } from "react-native";

/** Keeps the keyboard inside a dialog. Phones see to it themselves. */
export const useFocusInside = (): RefObject<View | null> => useRef<View>(null);
