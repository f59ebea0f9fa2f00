// The rows of articles and of offers: cards that come to rest side by side, with a link to all of them at the end.
import { type ComponentType, useEffect, useMemo, useRef } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { SnapList, type SnapListHandle } from "@/platform/input/SnapList";
import { dwellTime, useAutoplay } from "./autoplay";
import { widestCard } from "./widestCard";

/** What both rows take from their screen. */
export interface CardRowLook {
  seeAllTitle?: string;
  /** Of the row. */
  style?: StyleProp<ViewStyle>;
  /** Of every card. */
  cardStyle?: StyleProp<ViewStyle>;
  autoplay?: boolean;
  /** The time of cards that have none, in ms. */
  defaultAutoplayInterval?: number;
}

interface RowCard {
  uid?: string;
  durationInMs?: number;
  style?: StyleProp<ViewStyle>;
}

interface CardRowProps<Card extends RowCard> extends CardRowLook {
  /** In their order. */
  cards: readonly Card[];
  /** Show while there are no cards. */
  placeholders: readonly Card[];
  seeAll: Card;
  Card: ComponentType<Card>;
  currentIndex: number;
  onMove: (index: number) => void;
}

const GAP = 15;
const DEFAULT_WIDTH = 270;
const SEE_ALL_DWELL_TIME = 3000;

function widthOf(style: StyleProp<ViewStyle>): number {
  const width = StyleSheet.flatten(style)?.width;
  return Math.min(typeof width === "number" ? width : DEFAULT_WIDTH, widestCard());
}

export function CardRow<Item extends RowCard>(props: CardRowProps<Item>) {
  const { cards, placeholders, seeAll, Card, currentIndex, onMove, style, cardStyle } = props;
  const list = useRef<SnapListHandle>(null);
  const items = cards.length
    ? [...cards, { ...seeAll, uid: "view-all", durationInMs: SEE_ALL_DWELL_TIME }]
    : placeholders;
  const names = items.map(({ uid }) => uid).join();
  const width = widthOf(cardStyle);
  const ownStyle = useMemo(() => [cardStyle, { width, marginLeft: GAP }], [cardStyle, width]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other cards begin with the first
  useEffect(() => list.current?.scrollTo(0), [names]);

  const { region } = useAutoplay({
    isOn: Boolean(props.autoplay) && items.length > 2,
    item: `${currentIndex} ${names}`,
    dwell: dwellTime(items[currentIndex]?.durationInMs, props.defaultAutoplayInterval),
    turn() {
      const next = (currentIndex + 1) % items.length;
      list.current?.scrollTo(next);
      onMove(next);
    },
  });

  return (
    <View {...region} style={[styles.row, style]}>
      <SnapList
        ref={list}
        horizontal
        pitch={width + GAP}
        onRest={onMove}
        style={styles.list}
        contentStyle={styles.content}
      >
        {items.map((item, index) => (
          <Card key={item.uid ?? index} {...item} style={ownStyle} />
        ))}
      </SnapList>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: "100%" },
  // Room for the shadows, which takes none on the screen.
  list: { marginVertical: -8 },
  content: { paddingVertical: 8, paddingRight: GAP },
});
