import { maxFontSizeMultiplier } from "../app/StyleSheet";
import { VimoText, type VimoTextProps } from "../VimoText";

/** For labels with little room: they follow the system's font size only as far as the app's own texts do. */
export const CappedText = (props: VimoTextProps) => (
  <VimoText maxFontSizeMultiplier={maxFontSizeMultiplier} {...props} />
);
