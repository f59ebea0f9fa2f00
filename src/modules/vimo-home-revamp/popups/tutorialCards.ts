// Turns the editors' documents into the tutorial's cards, and leaves out those that the customer has seen.
import { isPrismicLinkObjectEmpty, type PrismicLink, prismicLinkToDeeplink } from "@/net/prismicLink";
import { asRecord, asRecords, asText, readFields } from "@/net/readFields";
import type { ContentDocument } from "@/platform/vendors/content";
import { getEntryId } from "@/src/shared/customer/newMarks";
import type { ReadStateEntry } from "@/src/shared/customer/types";
import type { TutorialPopUpProps } from "@/vimo-mobile-stylesheet/TutorialPopUp";

/**
 * Derived from the component's props, so the cards follow when the type of its slides changes.
 */
type TutorialSlide = NonNullable<TutorialPopUpProps["slides"]>[number];

export interface TutorialCard extends TutorialSlide {
  buttonTitle?: string;
  /** Undefined if the card has no link. */
  onPress?: () => void;
}

/** Opens the link of a card. */
type Open = (title: string, deeplink: string) => void;

/** Editors may leave any field empty. */
interface CardFields {
  title?: string;
  content?: string;
  button_label?: string;
  banner_id?: string;
  /** In seconds. */
  duration?: number;
  multimedia_image?: PrismicLink;
  image?: { src?: string; dimensions?: { width: number; height: number } };
  "link-app"?: PrismicLink;
  "link-queue"?: string;
  "link-type"?: string;
}
interface TutorialFields {
  card_id?: string;
  items?: readonly CardFields[];
}

/**
 * Cleans the texts and the image's `src`. A text in another format becomes undefined instead of
 * reaching the screen.
 */
const read = (data: object) =>
  readFields<TutorialFields>(data, {
    card_id: asText,
    items: asRecords<CardFields>({
      title: asText,
      content: asText,
      button_label: asText,
      banner_id: asText,
      image: asRecord({ src: asText }),
    }),
  });

/**
 * Part of ids that are already stored for customers. With another prefix, cards seen before would
 * count as new.
 */
const TUTORIAL_CARD_PREFIX = "home-page-tutorial-popup-card";

/** Returns the card's id in the read state. All cards of a document share it. */
export const getReadStateId = (cardId: string | undefined): string => `${TUTORIAL_CARD_PREFIX}-${cardId}`;

/**
 * An animation wins over a picture and comes without a size. For a picture, a missing width or
 * height stays undefined.
 */
function pictureOf({ multimedia_image, image }: CardFields): TutorialSlide["img"] {
  if (!isPrismicLinkObjectEmpty(multimedia_image)) return { source: { uri: multimedia_image?.link } };
  return { source: { uri: image?.src }, width: image?.dimensions?.width, height: image?.dimensions?.height };
}

/**
 * Converts seconds to milliseconds: a duration of 5 becomes 5000, and a missing one becomes 0.
 * `onPress` exists only if there is a link, and calls `open` with the title, or an empty text, and
 * the deeplink worked out here.
 */
function toCard(fields: CardFields, cardId: string | undefined, open: Open): TutorialCard {
  const link = fields["link-app"] ?? {};
  const deeplink = prismicLinkToDeeplink(link, fields["link-queue"], fields["link-type"]);
  return {
    title: fields.title,
    description: fields.content,
    img: pictureOf(fields),
    buttonTitle: fields.button_label,
    bannerId: fields.banner_id,
    cardId,
    durationInMs: Number(fields.duration ?? 0) * 1000,
    onPress: isPrismicLinkObjectEmpty(link) ? undefined : () => open(fields.title ?? "", deeplink),
  };
}

export const toTutorialCards = (documents: readonly ContentDocument[], open: Open): TutorialCard[] =>
  documents.flatMap(({ data }) => {
    // A document without items gives no cards, and `flatMap` keeps the order of the documents and
    // of their items.
    const { card_id, items = [] } = read(data);
    return items.map((item) => toCard(item, card_id, open));
  });

/** Returns the seconds before the tutorial shows. The first document decides. */
export const getTutorialDelay = ([first]: readonly ContentDocument[]): number => Number(first?.data.delay ?? 0);

/**
 * Entries come in two forms. A plain string counts as seen by being there, an object only with a
 * count above 0, so `{ id, clickCount: 0 }` is unseen.
 */
export const isSeen = (entry: ReadStateEntry) => typeof entry === "string" || (entry.clickCount ?? 0) > 0;

/**
 * Compares ids alone and ignores the count. `getEntryId` covers both forms of entry.
 */
export const hasEntry = (readState: readonly ReadStateEntry[], id: string): boolean =>
  readState.some((entry) => getEntryId(entry) === id);

export const withoutSeenCards = (
  cards: readonly TutorialCard[],
  readState: readonly ReadStateEntry[],
): readonly TutorialCard[] => {
  // Drops entries with a count of 0 first, because `hasEntry` would match them too.
  const seen = readState.filter(isSeen);
  return cards.filter(({ cardId }) => !hasEntry(seen, getReadStateId(cardId)));
};
