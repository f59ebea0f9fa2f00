import { fontScale } from "@/platform/os";
import { maxFontSizeMultiplier } from "../app/StyleSheet";

/** The height of the smallest letters that can be read. */
const SMALLEST = 10;

/** About, beside the height of its letters. */
function widthOf(word: string): number {
  const narrow = word.match(/[fijlrt'’]/g)?.length ?? 0;
  return narrow * 0.3 + (word.length - narrow) * 0.5;
}

/** The font size at which a caption's longest word fits into its column. Chinese breaks anywhere. */
export function fittingSize(text: string, size: number, column = Number.POSITIVE_INFINITY): number {
  const scale = Math.min(fontScale(), maxFontSizeMultiplier);
  const longest = Math.max(1, ...(text.match(/[\w'’]+/g) ?? []).map(widthOf));
  return Math.min(size, Math.max(SMALLEST, column / longest) / scale);
}
