/*
 * Draws an article as a pressable card of fixed height. `cardLook` picks one of three looks from
 * the title and the other content, and `CardFrame` holds whichever body belongs to it: the
 * article, a link to see all, or grey bars while loading. The article's body is a separate
 * memoized component that gets only the content, not the press handler or the style.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CacheImage } from "./CacheImage";
import { Bar } from "./inner/Bar";
import { CardFrame } from "./inner/CardFrame";
import { cardLook, hasContent } from "./inner/cardLook";
import { SeeAll } from "./inner/SeeAll";
import { VimoIcon } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoText } from "./VimoText";
import { VimoTheme } from "./VimoTheme";

interface ArticleContent {
  title?: string;
  description?: string;
  /** The thumbnail. */
  src?: { uri?: string };
  category?: string;
  /** In minutes. */
  readTime?: string | number;
  /** The reading time as a text, in the customer's language. */
  readTimeText?: string;
}

export interface ArticleCardProps extends ArticleContent {
  uid?: string;
  /** For the card's width and margins. */
  style?: StyleProp<ViewStyle>;
  /**
   * Gets empty strings for a missing `uid` or `title`, never undefined.
   */
  onPress?: (uid: string, title: string) => void;
}

/** The card's height is fixed, so its texts can't grow much. */
const FONT_CAP = 1.1;

/** With non-breaking spaces: others are removed at the ends of a text. */
const SEPARATOR = "\u00a0\u00a0\u00a0|\u00a0\u00a0";

/**
 * One line of grey text, used for the category, the separator and the reading time.
 */
const Detail = ({ text }: { text: string }) => (
  <VimoText name="Remarks-L/Left/DustyGrey" maxFontSizeMultiplier={FONT_CAP} numberOfLines={1}>
    {text}
  </VimoText>
);

/**
 * Since `onPress` isn't among its props, a caller that passes a new function on each render
 * doesn't make the texts render again. A new `src` object does, even with the same address.
 */
const Article = memo(function Article(props: ArticleContent) {
  // The default applies only if `readTimeText` is undefined: a `readTime` of 5 gives "5 mins
  // read". Without a `readTime` the default is a meaningless text, so it must stay inside the
  // `hasContent` check below.
  const { title, description, src, category, readTime, readTimeText = `${readTime} mins read` } = props;
  return (
    <>
      <VimoText name="Title_L/ComplexContent/Left/MineShaft" maxFontSizeMultiplier={FONT_CAP} numberOfLines={2}>
        {title}
      </VimoText>
      <View style={styles.details}>
        <View style={styles.shrinking}>{category ? <Detail text={category} /> : null}</View>
        {hasContent(readTime) && (
          <>
            <View aria-hidden>
              <Detail text={SEPARATOR} />
            </View>
            <VimoIcon iconKey="functional/clock" color={VimoTheme.Palette.grey[500]} style={styles.clock} />
            <Detail text={readTimeText} />
          </>
        )}
      </View>
      <View style={styles.content}>
        {src?.uri ? <CacheImage source={src} style={styles.picture} /> : null}
        <VimoText
          name="BodyTextS/normal-12em/Left/MineShaft"
          maxFontSizeMultiplier={FONT_CAP}
          numberOfLines={5}
          wrapperStyle={styles.description}
        >
          {description}
        </VimoText>
      </View>
    </>
  );
});

/**
 * Follows the layout of `Article`: two bars for the title, a row with a small square in the
 * clock's place, then a block for the picture beside four bars for the description.
 */
const Skeleton = () => (
  <View style={styles.bars}>
    <Bar />
    <Bar />
    <View style={styles.barRow}>
      <Bar width="30%" />
      <Bar width={16} height={16} />
      <Bar width="30%" />
    </View>
    <View style={styles.pictureRow}>
      <View style={styles.block} />
      <View style={[styles.bars, styles.description]}>
        <Bar height={12} />
        <Bar height={12} />
        <Bar height={12} />
        <Bar height={12} />
      </View>
    </View>
  </View>
);

export const ArticleCard = memo(function ArticleCard(props: ArticleCardProps) {
  const { uid = "", title = "", description, src, category, readTime, readTimeText, style, onPress } = props;
  // Leaves out `readTimeText`, so a card that has only a title and that text gets the same look as
  // one with the title alone.
  const look = cardLook(title, [src, description, category, readTime]);
  // Shared by the frame and `SeeAll`, so both report the same card.
  const press = () => onPress?.(uid, title);
  return (
    <CardFrame
      testID={`${VimoTestId.BUTTON_ARTICLE_CARD}-${title}`}
      radius={10}
      onPress={press}
      isLoading={look === "skeleton"}
      style={[styles.card, style]}
      bodyStyle={styles.body}
    >
      {look === "full" && <Article {...{ title, description, src, category, readTime, readTimeText }} />}
      {look === "seeAll" && <SeeAll title={title} onPress={press} />}
      {look === "skeleton" && <Skeleton />}
    </CardFrame>
  );
});

/**
 * The body's padding leaves 200 - 2 * 16 = 168 for the content. In the row of details only the
 * category may shrink, so a long category is cut before the reading time is. The description takes
 * the width that the picture leaves, or all of it if there is no picture.
 */
const styles = StyleSheet.create({
  card: { width: 344 },
  body: { height: 200, padding: 16 },
  details: { flexDirection: "row", alignItems: "center", marginTop: 4, marginBottom: 8 },
  shrinking: { flexShrink: 1 },
  clock: { marginRight: 4 },
  content: { flexDirection: "row" },
  picture: { width: 124, height: 94, marginRight: 16 },
  description: { flex: 1 },
  bars: { gap: 8 },
  barRow: { flexDirection: "row", alignItems: "center", gap: 8 },
  pictureRow: { flexDirection: "row", gap: 12 },
  block: { width: "50%", height: 70, backgroundColor: VimoTheme.color.black, opacity: 0.1 },
});
