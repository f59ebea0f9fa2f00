// Overlays that a link describes. Anybody can write such a link.
import { deepLinkParse } from "@/framework/deepLinkParse";

/** The link's texts under these keys, and nothing else. A key that comes twice counts once. */
export function readTexts<Key extends string>(url: string, keys: readonly Key[]): { readonly [K in Key]?: string } {
  const { query } = deepLinkParse(url);
  const own = keys.filter((key) => Object.hasOwn(query, key));
  return Object.fromEntries(own.map((key) => [key, [query[key]].flat()[0]])) as { [K in Key]?: string };
}

interface WaysOut {
  /** Of each button that closes the overlay: what makes it show, such as its label. */
  closingButtons: readonly unknown[];
  /** The link's flag: a touch beside the overlay closes it. */
  isGrayAreaClose?: string;
}

/** An overlay takes all touches, and iPhones have no back key. */
export const isClosable = ({ closingButtons, isGrayAreaClose }: WaysOut): boolean =>
  closingButtons.some(Boolean) || isGrayAreaClose === "true";
