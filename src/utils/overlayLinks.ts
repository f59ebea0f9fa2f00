// Checks links that open overlays, since anybody can write them: reads only the expected texts, and finds overlays that
// the customer couldn't close.
import { deepLinkParse } from "@/framework/deepLinkParse";

/** Returns the link's texts for these keys only. If a key is repeated, its first text counts. */
export function readLinkTexts<Key extends string>(url: string, keys: readonly Key[]): { readonly [K in Key]?: string } {
  const { query } = deepLinkParse(url);
  const own = keys.filter((key) => Object.hasOwn(query, key));
  return Object.fromEntries(own.map((key) => [key, [query[key]].flat()[0]])) as { [K in Key]?: string };
}

interface CloseOptions {
  /** One entry for each closing button, such as its label. The button is only shown if its entry is truthy. */
  closingButtons: readonly unknown[];
  /** From the link. If it's "true", a press beside the overlay closes it. */
  isGrayAreaClose?: string;
}

/**
 * Returns true if the customer can close the overlay. Without that they'd be stuck: it takes all touches, and iPhones
 * have no back button.
 */
export const isClosable = ({ closingButtons, isGrayAreaClose }: CloseOptions): boolean =>
  closingButtons.some(Boolean) || isGrayAreaClose === "true";
