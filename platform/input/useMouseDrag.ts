import type { RefObject } from "react";
import type { ScrollView } from "react-native";

/** Lets a mouse drag a horizontal list. Phones don't need this. */
export function useMouseDrag(_list: RefObject<ScrollView | null>): void {}
