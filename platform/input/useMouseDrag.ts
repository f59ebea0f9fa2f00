import type { RefObject } from "react";
import type { ScrollView } from "react-native";

/** Lets a mouse pull a list that goes sideways. A finger needs no help. */
export function useMouseDrag(_list: RefObject<ScrollView | null>): void {}
