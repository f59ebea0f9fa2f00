import dayjs from "dayjs";
import { memo, useMemo, useState } from "react";
import { ArticleCard, type ArticleCardProps } from "./ArticleCard";
import { CardRow, type CardRowLook } from "./inner/CardRow";

export interface ArticleItem extends ArticleCardProps {
  publishDate?: string;
  /** How long it stays. Two seconds and less don't count. */
  durationInMs?: number;
}

interface ArticleCardBannerProps extends CardRowLook {
  articleCards?: readonly ArticleItem[];
  viewAllOnPress?: ArticleItem["onPress"];
  /** Tells which card shows. */
  onSwipe?: (index: number) => void;
}

const placeholders: readonly ArticleItem[] = ["dummy-article-1", "dummy-article-2"].map((uid) => ({ uid, title: "" }));

/** Articles without a date come last. */
const timeOf = ({ publishDate }: ArticleItem) => (publishDate && dayjs(publishDate).valueOf()) || 0;

/** As the row shows them. */
export const newestFirst = (cards: readonly ArticleItem[] = []): ArticleItem[] =>
  [...cards].sort((a, b) => timeOf(b) - timeOf(a));

/** The articles in a row, newest first. */
export const ArticleCardBanner = memo(function ArticleCardBanner(props: ArticleCardBannerProps) {
  const { articleCards, seeAllTitle, viewAllOnPress, autoplay = true, onSwipe, ...look } = props;
  const [currentIndex, setCurrentIndex] = useState(0);
  const cards = useMemo(() => newestFirst(articleCards), [articleCards]);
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
