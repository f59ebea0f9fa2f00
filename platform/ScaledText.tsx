// Text that follows the system's font size, up to its `maxFontSizeMultiplier`. On phones that is the toolkit's own.
export { Text as ScaledText } from "react-native";
