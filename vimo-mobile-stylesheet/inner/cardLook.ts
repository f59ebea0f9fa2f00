/** The content of a card: all details, only a link to all items, or grey bars while it's loading. */
type CardLook = "full" | "seeAll" | "skeleton";

export const hasContent = (value: unknown) => value !== undefined && value !== null && value !== "";

/**
 * Returns "seeAll" for the last card of a carousel, which has only a title, and "skeleton" for placeholders, which have
 * nothing.
 */
export function cardLook(title: string | undefined, details: readonly unknown[]): CardLook {
  if (details.some(hasContent)) return "full";
  return title ? "seeAll" : "skeleton";
}
