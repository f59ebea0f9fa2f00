/*
 * Checks what the article and offer cards show for complete, partial and empty data. `look` sorts
 * a rendered card into one of three kinds: the link to all items, real content, or the grey bars
 * of a card that is still loading. The compact offer is compared by its whole text instead.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import type { ReactElement } from "react";
import { ArticleCard } from "./ArticleCard";
import { PromoCard } from "./PromoCard";
import { PromoCardCompact } from "./PromoCardCompact";

const textOf = (card: ReactElement) => render(card).container.textContent;
const look = (card: ReactElement) => {
  // Must come first, because it also renders the card that the query below searches.
  const text = textOf(card);
  // Tested before the text, since the link has text as well and would otherwise count as content.
  if (screen.queryByTestId(/textlink/)) return "link to all";
  return text ? "content" : "bars";
};

it.each<[string, ReactElement, string]>([
  [
    "an article with only a title shows the link to all",
    <ArticleCard key="" title="More" uid="view-all" />,
    "link to all",
  ],
  ["an article with only an id shows grey bars", <ArticleCard key="" title="" uid="dummy-article-1" />, "bars"],
  ["an article with a category shows its content", <ArticleCard key="" title="Sleep" category="Health" />, "content"],
  [
    "an article with a reading time of 0 shows its content",
    <ArticleCard key="" title="Sleep" readTime={0} />,
    "content",
  ],
  [
    "an offer without a picture and texts shows the link to all",
    <PromoCard key="" title="More" language="EN" ctaLabelText="Go" />,
    "link to all",
  ],
  ["an empty offer shows grey bars", <PromoCard key="" ctaLabelText="Go" />, "bars"],
  [
    "an offer with a missing picture shows its content",
    <PromoCard key="" title="Travel" src={{ uri: undefined }} />,
    "content",
  ],
])("%s", (_name, card, expected) => expect(look(card)).toBe(expected));

// The click also bubbles up from the link to the card. Comparing the full list of calls catches a
// second call as well as wrong arguments.
it("a press on the link counts once, not for the card around it, too", () => {
  const onPress = jest.fn();
  render(<ArticleCard uid="view-all" title="More" onPress={onPress} />);
  fireEvent.click(screen.getByText("More"));
  expect(onPress.mock.calls).toEqual([["view-all", "More"]]);
});

const icon = { remarkIconKey: "functional/clock" };
// The separator needs both a date and a language, and a remark needs its icon: "Hurry" alone shows
// nothing. While loading, even an offer with a title and a remark has no text.
it.each([
  [{ dateTime: "12 Mar", language: "English" }, "12 Mar | English"],
  [{ dateTime: "12 Mar" }, "12 Mar"],
  [{ language: "English" }, "English"],
  [{ remarkText: "Hurry" }, ""],
  [{ remarkText: "Hurry", ...icon }, "Hurry"],
  [{ title: "Travel", remarkText: "Hurry", ...icon, loading: true }, ""],
])("an offer in a list with %j shows %j", (offer, expected) => {
  expect(textOf(<PromoCardCompact {...offer} />)).toBe(expected);
});
