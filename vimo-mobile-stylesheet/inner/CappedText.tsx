import { maxFontSizeMultiplier } from "../app/StyleSheet";
import { VimoText, type VimoTextProps } from "../VimoText";

/** For labels with little room. The system's font size enlarges them no more than the app's own texts. */
export const CappedText = (props: VimoTextProps) => (
  <VimoText maxFontSizeMultiplier={maxFontSizeMultiplier} {...props} />
);
