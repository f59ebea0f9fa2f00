/*
 * Draws an offer card of fixed height in one of three looks: the full offer, a "see all" card or a
 * skeleton while content is missing. `PromoCard` lets `cardLook` choose from the fields that it
 * has and puts the matching body into a shared `CardFrame`. The full offer and the skeleton use
 * the same picture area and date strip, so the card keeps its shape when the content arrives.
 */
import { LinearGradient } from "expo-linear-gradient";
import { memo } from "react";
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CacheImage } from "./CacheImage";
import { Bar } from "./inner/Bar";
import { CardFrame } from "./inner/CardFrame";
import { cardLook } from "./inner/cardLook";
import { OfferRemark } from "./inner/OfferRemark";
import { SeeAll } from "./inner/SeeAll";
import type { VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoText, type VimoTextProps } from "./VimoText";
import { VimoTheme } from "./VimoTheme";

/** The content that both kinds of offer cards share. */
export interface OfferContent {
  /**
   * Also part of the card's test ID and the first input for the choice of its look.
   */
  title?: string;
  description?: string;
  /**
   * The picture is drawn only if `uri` isn't empty. Otherwise its grey area remains.
   */
  src?: { uri?: string };
  /** A notice about the campaign. Only shown together with its icon. */
  remarkText?: string;
  remarkIconKey?: VimoIconProps["iconKey"];
  language?: string;
  /** A short label, such as "50% off" or "Call me back". */
  ctaLabelText?: string;
}

/**
 * The date belongs to this card alone, so it isn't in the shared `OfferContent`.
 */
interface PromoContent extends OfferContent {
  datetime?: string;
}

export interface PromoCardProps extends PromoContent {
  /** For the card's width and margins. */
  style?: StyleProp<ViewStyle>;
  /**
   * The event is optional, so a handler must not rely on it.
   */
  onPress?: (event?: GestureResponderEvent) => void;
}

/** The card's height is fixed, so its texts can't grow much. */
const CardText = (props: VimoTextProps) => <VimoText maxFontSizeMultiplier={1.1} {...props} />;

/**
 * The gradient runs from fully transparent to opaque dark grey at the bottom, which keeps the
 * white date readable on a picture. Without a date, as in `Skeleton`, the strip is faded to an
 * opacity of 0.15.
 */
const DateStrip = ({ datetime }: { datetime?: string }) => (
  <LinearGradient colors={["#33333300", "#333333ff"]} style={[styles.dateStrip, !datetime && styles.faint]}>
    <CardText name="Title_S/ComplexContent/Left/White" numberOfLines={1}>
      {datetime}
    </CardText>
  </LinearGradient>
);

/**
 * The body of the full look. Missing parts are left out rather than reserved: the date strip, the
 * description, and the foot if there is neither a language nor a label. Title and description are
 * limited to one and three lines, because the body can't grow.
 */
const Offer = memo(function Offer(props: PromoContent) {
  const { title, description, src, remarkText, remarkIconKey, language, ctaLabelText, datetime } = props;
  return (
    <>
      <View style={styles.picture}>
        {src?.uri ? <CacheImage source={src} style={StyleSheet.absoluteFill} /> : null}
        {datetime ? <DateStrip datetime={datetime} /> : null}
      </View>
      <View style={styles.content}>
        <View>
          <OfferRemark text={remarkText} iconKey={remarkIconKey} maxFontSizeMultiplier={1.1} style={styles.remark} />
          <CardText name="Remarks-L/Left/MineShaft" fontStyle={styles.line} numberOfLines={1}>
            {title}
          </CardText>
          {description ? (
            <CardText name="Title_S/ComplexContent/Left/MineShaft" numberOfLines={3}>
              {description}
            </CardText>
          ) : null}
        </View>
        {language || ctaLabelText ? (
          <View style={styles.foot}>
            <CardText name="Remarks-L/Left/DustyGrey" fontStyle={styles.line} wrapperStyle={styles.shrinking}>
              {language}
            </CardText>
            {ctaLabelText ? <CardText name="Title_S/ComplexContent/Right/Indigo">{ctaLabelText}</CardText> : null}
          </View>
        ) : null}
      </View>
    </>
  );
});

/**
 * Uses the `picture` style of `Offer`, so the bars begin at the same height as the texts that
 * replace them.
 */
const Skeleton = () => (
  <>
    <View style={styles.picture}>
      <DateStrip />
    </View>
    <View style={styles.bars}>
      <Bar width="75%" height={12} />
      <Bar />
      <Bar />
      <Bar />
    </View>
  </>
);

export const PromoCard = memo(function PromoCard({ style, onPress, ...offer }: PromoCardProps) {
  // Only these fields are passed to the memoized `Offer`, so a new `style` or `onPress` alone
  // doesn't render it again. `src` is compared by identity, so a new object with the same `uri`
  // does.
  const { title, src, description, remarkText, remarkIconKey, language, ctaLabelText, datetime } = offer;
  // Language, label and date aren't passed here, so they have no influence on the look.
  const look = cardLook(title, [src, description, remarkText, remarkIconKey]);
  return (
    <CardFrame
      testID={`${VimoTestId.BUTTON_PROMO_CARD}-${title}`}
      radius={16}
      onPress={onPress}
      isLoading={look === "skeleton"}
      style={style}
      bodyStyle={styles.body}
    >
      {look === "full" && (
        <Offer {...{ title, src, description, remarkText, remarkIconKey, language, ctaLabelText, datetime }} />
      )}
      {look === "seeAll" && <SeeAll title={title} onPress={onPress} />}
      {look === "skeleton" && <Skeleton />}
    </CardFrame>
  );
});

/**
 * The body's 294 points minus 145 for the picture leave 149 for `content`. Its padding of 16 above
 * and below leaves 117 for the texts and the foot, so a change to one of these heights affects
 * what fits.
 */
const styles = StyleSheet.create({
  body: { height: 294 },
  picture: {
    height: 145,
    justifyContent: "flex-end",
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: "hidden",
    backgroundColor: VimoTheme.Palette.grey[140],
  },
  dateStrip: { paddingLeft: 16, paddingVertical: 12 },
  faint: { opacity: 0.15 },
  content: { flex: 1, justifyContent: "space-between", padding: 16 },
  remark: { marginBottom: 4 },
  line: { lineHeight: 18 },
  foot: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  shrinking: { flexShrink: 1 },
  bars: { padding: 16, gap: 8 },
});
