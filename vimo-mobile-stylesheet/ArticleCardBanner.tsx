import dayjs from "dayjs";
import { memo, useMemo, useState } from "react";
import { ArticleCard, type ArticleCardProps } from "./ArticleCard";
import { CardRow, type CardRowLook } from "./inner/CardRow";

export interface ArticleItem extends ArticleCardProps {
  publishDate?: string;
  /** How long the card is shown. Values up to 2000 are ignored. */
  durationInMs?: number;
}

interface ArticleCardBannerProps extends CardRowLook {
  articleCards?: readonly ArticleItem[];
  viewAllOnPress?: ArticleItem["onPress"];
  /** Called with the index of the card that is shown. */
  onSwipe?: (index: number) => void;
}

const placeholders: readonly ArticleItem[] = ["dummy-article-1", "dummy-article-2"].map((uid) => ({ uid, title: "" }));

/** Articles without a date come last. */
const timeOf = ({ publishDate }: ArticleItem) => (publishDate && dayjs(publishDate).valueOf()) || 0;

/** Returns the cards in the order of the row. */
export const sortNewestFirst = (cards: readonly ArticleItem[] = []): ArticleItem[] =>
  [...cards].sort((a, b) => timeOf(b) - timeOf(a));

/** A row of article cards, newest first. */
export const ArticleCardBanner = memo(function ArticleCardBanner(props: ArticleCardBannerProps) {
  const { articleCards, seeAllTitle, viewAllOnPress, autoplay = true, onSwipe, ...look } = props;
  const [currentIndex, setCurrentIndex] = useState(0);
  const cards = useMemo(() => sortNewestFirst(articleCards), [articleCards]);
  return (
    <CardRow
      {...look}
      Card={ArticleCard}
      cards={cards}
      placeholders={placeholders}
      seeAll={{ title: seeAllTitle, onPress: viewAllOnPress }}
      autoplay={autoplay}
      currentIndex={currentIndex}
      onMove={(index) => {
        setCurrentIndex(index);
        onSwipe?.(index);
      }}
    />
  );
});
