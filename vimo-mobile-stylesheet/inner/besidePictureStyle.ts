import type { ViewStyle } from "react-native";
import { fontScale } from "@/platform/device/os";

/**
 * The style of texts beside a picture, in a row that wraps. If large fonts leave the texts too little room, the picture
 * moves below them. `flexShrink` must be 0: phones never wrap a row whose only flexible child can both grow and shrink.
 */
export const besidePictureStyle = (): ViewStyle => ({ flexGrow: 1, flexShrink: 0, flexBasis: 72 * fontScale() });
