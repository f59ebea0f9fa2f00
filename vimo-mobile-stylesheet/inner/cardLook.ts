/** What a content card draws: its content, a link to all of them, or bars while it has nothing yet. */
type CardLook = "full" | "seeAll" | "skeleton";

export const isFilled = (value: unknown) => value !== undefined && value !== null && value !== "";

/** The carousels' last item has a title and nothing else, their placeholders have nothing at all. */
export function cardLook(title: string | undefined, details: readonly unknown[]): CardLook {
  if (details.some(isFilled)) return "full";
  return title ? "seeAll" : "skeleton";
}
