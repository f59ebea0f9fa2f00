import { fireEvent, render, screen } from "@testing-library/react";
import type { ReactElement } from "react";
import { ArticleCard } from "./ArticleCard";
import { PromoCard } from "./PromoCard";
import { PromoCardCompact } from "./PromoCardCompact";

const textOf = (card: ReactElement) => render(card).container.textContent;
const look = (card: ReactElement) => {
  const text = textOf(card);
  if (screen.queryByTestId(/textlink/)) return "link to all";
  return text ? "content" : "bars";
};

it.each<[string, ReactElement, string]>([
  ["an article with only a title", <ArticleCard key="" title="More" uid="view-all" />, "link to all"],
  ["an article with only an id", <ArticleCard key="" title="" uid="dummy-article-1" />, "bars"],
  ["an article with a category", <ArticleCard key="" title="Sleep" category="Health" />, "content"],
  ["an article that is read in no time", <ArticleCard key="" title="Sleep" readTime={0} />, "content"],
  [
    "an offer without picture and texts",
    <PromoCard key="" title="More" language="EN" ctaLabelText="Go" />,
    "link to all",
  ],
  ["an empty offer", <PromoCard key="" ctaLabelText="Go" />, "bars"],
  ["an offer whose picture is missing", <PromoCard key="" title="Travel" src={{ uri: undefined }} />, "content"],
])("%s", (_name, card, expected) => expect(look(card)).toBe(expected));

it("takes one press for the link and the card around it", () => {
  const onPress = jest.fn();
  render(<ArticleCard uid="view-all" title="More" onPress={onPress} />);
  fireEvent.click(screen.getByText("More"));
  expect(onPress.mock.calls).toEqual([["view-all", "More"]]);
});

const icon = { remarkIconKey: "functional/clock" };
it.each([
  [{ dateTime: "12 Mar", language: "English" }, "12 Mar | English"],
  [{ dateTime: "12 Mar" }, "12 Mar"],
  [{ language: "English" }, "English"],
  [{ remarkText: "Hurry" }, ""],
  [{ remarkText: "Hurry", ...icon }, "Hurry"],
  [{ title: "Travel", remarkText: "Hurry", ...icon, loading: true }, ""],
])("an offer in a list shows of %j: %j", (offer, expected) => {
  expect(textOf(<PromoCardCompact {...offer} />)).toBe(expected);
});
