import { fontScale } from "@/platform/device/os";
import { maxFontSizeMultiplier } from "../app/StyleSheet";

/** Returns the approximate width of a word, as a multiple of the font size. */
function widthOf(word: string): number {
  const narrow = word.match(/[fijlrt'’]/g)?.length ?? 0;
  return narrow * 0.3 + (word.length - narrow) * 0.5;
}

/**
 * Returns the largest font size at which every word of the captions fits into a column. Ignores Chinese, which can
 * break anywhere.
 */
export function maxFittingFontSize(captions: readonly string[], column: number): number {
  const words = captions.flatMap((caption) => caption.match(/[\w'’]+/g) ?? []);
  return column / Math.max(1, ...words.map(widthOf)) / Math.min(fontScale(), maxFontSizeMultiplier);
}
