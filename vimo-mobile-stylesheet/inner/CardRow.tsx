// A row of cards for articles or offers. A swipe always stops at a card, and the last card links to all of them.
import { type ComponentType, useEffect, useMemo, useRef } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { SnapList, type SnapListHandle } from "@/platform/input/SnapList";
import { dwellTime, useAutoplay } from "./autoplay";
import { maxCardWidth } from "./maxCardWidth";

/** The props that both kinds of rows get from their screen. */
export interface CardRowLook {
  seeAllTitle?: string;
  /** The style of the row. */
  style?: StyleProp<ViewStyle>;
  /** The style of each card. */
  cardStyle?: StyleProp<ViewStyle>;
  autoplay?: boolean;
  /** How long cards without `durationInMs` are shown. */
  defaultAutoplayInterval?: number;
}

interface RowCard {
  uid?: string;
  durationInMs?: number;
  style?: StyleProp<ViewStyle>;
}

interface CardRowProps<Card extends RowCard> extends CardRowLook {
  /** Already sorted. */
  cards: readonly Card[];
  /** Shown while there are no cards. */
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
  return Math.min(typeof width === "number" ? width : DEFAULT_WIDTH, maxCardWidth());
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: different cards start with the first one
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
  // Cancels the padding of `content`, which is room for the cards' shadows.
  list: { marginVertical: -8 },
  content: { paddingVertical: 8, paddingRight: GAP },
});
