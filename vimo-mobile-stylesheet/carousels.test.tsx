/*
 * Plays the carousels with fake timers and checks when they turn, what stops them, how they order
 * their cards and how the tutorial's button is reached. `turnsIn` draws a carousel, lets simulated
 * time pass and returns the reported items with their times as one string, so a whole run compares
 * with one expected line. Carousels that get their index from outside are wrapped in `Screen`,
 * which stores it; the others report directly.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { type ReactElement, useState } from "react";
import { simulate } from "@/platform/simulator";
import { ArticleCardBanner } from "./ArticleCardBanner";
import { ImageBanner } from "./ImageBanner";
import { PromoCardBanner, type PromoCardItem } from "./PromoCardBanner";
import { TutorialPopUp, type TutorialPopUpProps } from "./TutorialPopUp";

type Report = (item: unknown) => void;
type Draw = (report: Report) => ReactElement;

// jsdom has no layout and can't scroll.
Element.prototype.scrollTo = function scrollTo(this: Element, place?: ScrollToOptions | number) {
  // A call without a place, or with a plain number, counts as a scroll to 0.
  const left = typeof place === "object" ? (place.left ?? 0) : 0;
  // A scroll to the present position fires no event, so no carousel hears of a move that didn't
  // happen.
  if (this.scrollLeft === left) return;
  this.scrollLeft = left;
  fireEvent.scroll(this);
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => {
  // Small steps, each in its own `act`, let React render a turn and start the next timer before
  // more time passes. In a single jump, that timer would start too late. 18 seconds make 180
  // steps.
  for (let tenths = 0; tenths < seconds * 10; tenths++) act(() => jest.advanceTimersByTime(100));
};

/** Returns the items that were shown, each with the time in seconds. `touch` runs before the first turn. */
function turnsIn(seconds: number, draw: Draw, touch = () => {}): string {
  // The fake timers also replace `Date`, so the times come out exact.
  const start = Date.now();
  const turns: [item: unknown, at: number][] = [];
  const report: Report = (item) => {
    // A report that repeats the last item adds nothing, but an item that returns later is listed
    // again.
    if (turns.at(-1)?.[0] !== item) turns.push([item, (Date.now() - start) / 1000]);
  };
  render(draw(report));
  touch();
  wait(seconds);
  return turns.map(([item, at]) => `${item} at ${at}`).join(", ");
}

interface ScreenProps {
  report: Report;
  draw: (index: number, setIndex: (index: number) => void) => ReactElement;
}

/** Stores the index, as the app's screens do. */
function Screen({ report, draw }: ScreenProps) {
  const [index, setIndex] = useState(0);
  return draw(index, (next) => {
    // Runs on a change of the index, not at the first drawing, so the starting 0 isn't in the
    // results.
    report(next);
    setIndex(next);
  });
}

const banners = (durations: number[]) => (report: Report) => (
  <Screen
    report={report}
    draw={(currentIndex, setCurrentIndex) => (
      <ImageBanner
        {...{ currentIndex, setCurrentIndex }}
        autoplay
        banners={durations.map((duration, index) => ({ id: `banner-${index}`, duration }))}
      />
    )}
  />
);
const articles = (durations: number[]) => (report: Report) => (
  <ArticleCardBanner
    articleCards={durations.map((durationInMs, index) => ({ uid: `${index}`, title: "Sleep", durationInMs }))}
    onSwipe={report}
  />
);
const offers =
  (promoCards: PromoCardItem[], autoplay = true) =>
  (report: Report) => (
    <Screen
      report={report}
      draw={(currentIndex, onSwipe) => <PromoCardBanner {...{ promoCards, autoplay, currentIndex, onSwipe }} />}
    />
  );
const slides = [2000, 2100, 3000].map((durationInMs, index) => ({ cardId: `slide ${index}`, durationInMs }));
const tutorial = (props: TutorialPopUpProps) => <TutorialPopUp slides={slides} btnTitle="Go" {...props} />;

// The times add up from the durations. For the banners, 0 ms is replaced by 8 s, but 1500 ms is
// kept: 8, then 8 + 1.5 = 9.5, then 9.5 + 8 = 17.5. For the articles, 2000 ms also becomes 8 s,
// 2100 ms is kept, and the link stays for 3 s: 8, 10.1, 13.1. An offer without a duration stays
// for 8 s: 5, 13, 16.
it.each<[string, Draw, string]>([
  ["banners turn and start again, even if their time is short", banners([0, 1500]), "1 at 8, 0 at 9.5, 1 at 17.5"],
  ["nothing turns without banners", banners([]), ""],
  [
    "articles turn and start again after the link to all of them",
    articles([2000, 2100]),
    "1 at 8, 2 at 10.1, 0 at 13.1",
  ],
  ["a single article doesn't turn", articles([3000]), ""],
  ["offers turn and start again", offers([{ durationInMs: 5000 }, {}]), "1 at 5, 2 at 13, 0 at 16"],
  ["offers don't turn without `autoplay`", offers([{}, {}], false), ""],
  [
    "slides stop at the last one",
    (report) => tutorial({ onTutorialCardsChange: report }),
    "slide 0 at 0, slide 1 at 8, slide 2 at 10.1",
  ],
])("%s", (_name, draw, turns) => expect(turnsIn(18, draw)).toBe(turns));

const preferReducedMotion = () => {
  // Each query matches, and the listener methods exist so that code which subscribes doesn't fail.
  window.matchMedia = () => ({ matches: true, addEventListener() {}, removeEventListener() {} }) as never;
};

it.each<[string, prepare: () => unknown, touch?: () => unknown]>([
  ["a screen reader runs", () => simulate({ readingAids: { screenReader: true } })],
  ["the customer prefers reduced motion", preferReducedMotion],
  ["the focus is on a card", () => {}, () => act(() => screen.getAllByRole("button")[0]?.focus())],
])("nothing turns while %s", (_when, prepare, touch) => {
  // Taken before `prepare`, since one of the rows replaces the function for the whole window.
  const { matchMedia } = window;
  prepare();
  // Without a pause, the first offer would give way after 8 seconds, so 18 seconds are enough to
  // notice a turn.
  expect(turnsIn(18, offers([{ title: "1" }, { title: "2" }]), touch)).toBe("");
  window.matchMedia = matchMedia;
});

// Cards without a sort value have a fixed place, too: an undated article follows the dated ones,
// and an offer without `sequence` stands between 1 and 9. The link to all comes last.
it.each<[string, ReactElement, string[]]>([
  [
    "articles are sorted by date, newest first",
    <ArticleCardBanner
      key=""
      articleCards={[
        { title: "undated" },
        { title: "old", publishDate: "2023-12-31" },
        { title: "new", publishDate: "2024-01-01" },
      ]}
      seeAllTitle="all"
    />,
    ["new", "old", "undated", "all"],
  ],
  [
    "offers are sorted by `sequence`",
    <PromoCardBanner
      key=""
      promoCards={[{ title: "9", sequence: 9 }, { title: "none" }, { title: "1", sequence: 1 }]}
      seeAllTitle="all"
      onSwipe={() => {}}
    />,
    ["1", "none", "9", "all"],
  ],
])("%s", (_name, row, titles) => {
  render(row);
  // Finds the elements that have text in document order, which is the order of the cards.
  expect(screen.getAllByText(/./).map((text) => text.textContent)).toEqual(titles);
});

it.each<[string, prepare: () => unknown, touch?: () => unknown]>([
  ["a screen reader", () => simulate({ readingAids: { screenReader: true } })],
  ["a keyboard", () => {}, () => act(() => screen.getByText("Go").closest("button")?.focus())],
])("%s can reach the last slide's button at once", (_who, prepare, touch) => {
  prepare();
  const leave = jest.fn();
  render(tutorial({ onPress: leave }));
  touch?.();
  // No time has passed since the first drawing, so the button must be there before the slides have
  // turned.
  fireEvent.click(screen.getByRole("button", { name: "Go" }));
  expect(leave).toHaveBeenCalledTimes(1);
});

it.each(["onPress", "onDismiss"])("only the last slide has the button, which calls %s", (name) => {
  const handler = jest.fn();
  render(tutorial({ [name]: handler }));
  expect(screen.queryByRole("button")).toBeNull();
  // The last slide appears at 10.1 seconds and is the final stop, so after 11 seconds its button
  // is there.
  wait(11);
  fireEvent.click(screen.getByRole("button"));
  expect(handler).toHaveBeenCalledTimes(1);
});
