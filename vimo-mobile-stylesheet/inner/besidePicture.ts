import type { ViewStyle } from "react-native";
import { fontScale } from "@/platform/os";

/** For texts beside a picture, in a row that wraps: where large letters get too little room, the picture goes below. */
export const besidePicture = (): ViewStyle => ({ flexGrow: 1, flexShrink: 1, flexBasis: 72 * fontScale() });
