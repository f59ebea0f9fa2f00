import { memo, useMemo } from "react";
import { CardRow, type CardRowLook } from "./inner/CardRow";
import { PromoCard, type PromoCardProps } from "./PromoCard";

export interface PromoCardItem extends PromoCardProps {
  uid?: string;
  /** Determines the position in the row. Cards without it count as 5. */
  sequence?: number;
  /** How long the card is shown. Values up to 2000 are ignored. */
  durationInMs?: number;
}

interface PromoCardBannerProps extends CardRowLook {
  promoCards?: readonly PromoCardItem[];
  viewAllOnPress?: PromoCardItem["onPress"];
  currentIndex?: number;
  /** Called with the index of the card that is shown. Pass it back as `currentIndex`. */
  onSwipe: (index: number) => void;
}

const placeholders: readonly PromoCardItem[] = [{}, {}];

const placeOf = ({ sequence = 5 }: Pick<PromoCardItem, "sequence">) => sequence;

/** Returns the cards in the order of the row. */
export const sortBySequence = <Item extends Pick<PromoCardItem, "sequence">>(cards: readonly Item[] = []): Item[] =>
  [...cards].sort((a, b) => placeOf(a) - placeOf(b));

/** A row of offer cards. The parent stores the index. */
export const PromoCardBanner = memo(function PromoCardBanner(props: PromoCardBannerProps) {
  const { promoCards, seeAllTitle, viewAllOnPress, currentIndex = 0, onSwipe, ...look } = props;
  const cards = useMemo(() => sortBySequence(promoCards), [promoCards]);
  return (
    <CardRow
      {...look}
      Card={PromoCard}
      cards={cards}
      placeholders={placeholders}
      seeAll={{ title: seeAllTitle, onPress: viewAllOnPress }}
      currentIndex={currentIndex}
      onMove={onSwipe}
    />
  );
});
