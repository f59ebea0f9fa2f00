/*
 * Tests how documents become tutorial cards and which cards are left once the read state is
 * applied. The first two tests share `cards`, built once from three documents. Links don't open
 * anything: `open` adds its arguments to `opened`, where the first test checks them.
 */
import type { ContentDocument } from "@/platform/vendors/content";
import { getReadStateId, toTutorialCards, withoutSeenCards } from "./tutorialCards";

const opened: string[][] = [];
const open = (...args: string[]) => opened.push(args);
const document = (card_id: string, ...items: object[]): ContentDocument => ({
  id: card_id,
  uid: null,
  tags: [],
  data: { card_id, items },
});

const image = { src: "https://a.hk/a.jpg", dimensions: { width: 1000, height: 600 } };
/**
 * The document in the middle has no items and adds no card, so three documents with two, zero and
 * one items give three cards.
 */
const cards = toTutorialCards(
  [
    document(
      "home",
      { title: "One page", duration: 5, image },
      { title: "Dots", image, multimedia_image: { link: "https://a.hk/a.json" } },
    ),
    { id: "empty", uid: null, tags: [], data: {} },
    document("offers", { title: "Offers", image, "link-app": { link: "https://a.hk/offers" }, "link-type": "guest" }),
  ],
  open,
);

test("each item of a document becomes a card, with its animation or picture", () => {
  expect(cards.map(({ title, cardId, durationInMs, img }) => [title, cardId, durationInMs, img])).toEqual([
    ["One page", "home", 5000, { source: { uri: image.src }, ...image.dimensions }],
    ["Dots", "home", 0, { source: { uri: "https://a.hk/a.json" } }],
    ["Offers", "offers", 0, { source: { uri: image.src }, ...image.dimensions }],
  ]);
  // Calls each card's `onPress`. `push` returns a number, so true means that the card had a link.
  // This must run before the next check, because it fills `opened`.
  expect(cards.map(({ onPress }) => onPress?.() !== undefined)).toEqual([false, false, true]);
  expect(opened).toEqual([
    ["Offers", expect.stringMatching(/^system\/deeplink\?target=.*a\.hk%252Foffers.*&mode=guest$/)],
  ]);
});

// Both items of "home" disappear together because they share a read state id. An entry stored as a
// plain string has no count and still means seen.
test.each([
  ["nothing was seen", [], ["One page", "Dots", "Offers"]],
  ["one document was seen", [{ id: getReadStateId("home"), clickCount: 1 }], ["Offers"]],
  ["one document was seen, and stored by an older release", [getReadStateId("home")], ["Offers"]],
  [
    "one document is stored with a count of 0",
    [{ id: getReadStateId("home"), clickCount: 0 }],
    ["One page", "Dots", "Offers"],
  ],
])("%s: the unseen cards remain", (_what, readState, expected) => {
  expect(withoutSeenCards(cards, readState).map(({ title }) => title)).toEqual(expected);
});

test("texts in an unexpected format are left out", () => {
  // An array stands for rich text, which `asText` doesn't accept.
  const rich = [{ type: "paragraph", text: "no plain text" }];
  const [card] = toTutorialCards([document("home", { title: rich, content: "Swipe", button_label: rich })], open);
  expect([card?.title, card?.description, card?.buttonTitle]).toEqual([undefined, "Swipe", undefined]);
});
