import type { ViewStyle } from "react-native";
import { fontScale } from "@/platform/device/os";

/**
 * For texts beside a picture, in a row that wraps: where large letters get too little room, the picture goes below.
 * They mustn't shrink: phones never wrap a row for the only child that grows and shrinks.
 */
export const besidePicture = (): ViewStyle => ({ flexGrow: 1, flexShrink: 0, flexBasis: 72 * fontScale() });
