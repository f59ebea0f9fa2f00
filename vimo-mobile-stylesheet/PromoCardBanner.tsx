import { memo, useMemo } from "react";
import { CardRow, type CardRowLook } from "./inner/CardRow";
import { PromoCard, type PromoCardProps } from "./PromoCard";

export interface PromoCardItem extends PromoCardProps {
  uid?: string;
  /** Its place among the others, 5 when it has none. */
  sequence?: number;
  /** How long it stays. Two seconds and less don't count. */
  durationInMs?: number;
}

interface PromoCardBannerProps extends CardRowLook {
  promoCards?: readonly PromoCardItem[];
  viewAllOnPress?: PromoCardItem["onPress"];
  currentIndex?: number;
  /** Tells which card shows, to be handed back as `currentIndex`. */
  onSwipe: (index: number) => void;
}

const placeholders: readonly PromoCardItem[] = [{}, {}];

const placeOf = ({ sequence = 5 }: Pick<PromoCardItem, "sequence">) => sequence;

/** As the row shows them. */
export const inSequence = <Item extends Pick<PromoCardItem, "sequence">>(cards: readonly Item[] = []): Item[] =>
  [...cards].sort((a, b) => placeOf(a) - placeOf(b));

/** The offers in a row. The screen keeps the index. */
export const PromoCardBanner = memo(function PromoCardBanner(props: PromoCardBannerProps) {
  const { promoCards, seeAllTitle, viewAllOnPress, currentIndex = 0, onSwipe, ...look } = props;
  const cards = useMemo(() => inSequence(promoCards), [promoCards]);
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
