// A picture with texts over or below it, for the promotions and health news on the home screen.
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { Image, type StyleProp, View, type ViewStyle } from "react-native";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/**
 * Each text is optional. One that is missing or empty takes no space, and the rest stay vertically
 * centred.
 */
interface OverlayTexts {
  top?: string;
  middle?: string;
  bottom?: string;
}

export interface CardProps {
  imageSource?: string;
  category?: string;
  title?: string;
  cardId?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * `Frame` replaces missing values with "", so the handler never gets undefined.
   */
  onPress?: (cardId: string, title: string, category: string) => void;
  numberOfLinesForTitle?: number;
  numberOfLinesForCategory?: number;
  /** Texts over the right side of the picture. */
  overlay?: OverlayTexts | null;
}

/**
 * Runs from left to right and is fixed to the picture's right edge, so the white end lies there.
 * The clear end is white with zero alpha, which keeps the fade free of grey.
 */
const FadeToWhite = ({ width }: { width: number | "50%" }) => (
  <LinearGradient
    colors={["#ffffff00", "#ffffffff"]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={[styles.veil, { width }]}
  />
);

/**
 * With no text at all, the veil is left out too, so the picture isn't faded for nothing.
 */
function Overlay({ top, middle, bottom }: OverlayTexts) {
  if (!top && !middle && !bottom) return null;
  return (
    <>
      <FadeToWhite width={300} />
      <View style={styles.overlay}>
        {top ? <JovText style={styles.small}>{top}</JovText> : null}
        {middle ? <JovText style={styles.large}>{middle}</JovText> : null}
        {bottom ? <JovText style={styles.small}>{bottom}</JovText> : null}
      </View>
    </>
  );
}

interface FrameProps extends CardProps {
  /** The title on the card. `onPress` and analytics get `title` instead. */
  shownTitle: string;
  /** Rendered over the picture. */
  cover: ReactNode;
}

/**
 * The layout and press handling that both card variants share. They differ only in `shownTitle`
 * and `cover`.
 */
function Frame({ cover, shownTitle, ...card }: FrameProps) {
  const { imageSource, category = "", title = "", cardId = "", style, onPress } = card;
  // One of the two is enough for the text area. The card itself doesn't clip its children, so
  // whichever part is lowest has to carry the rounded lower corners: the texts, or the picture if
  // there are none.
  const hasTexts = Boolean(category || title);
  return (
    <JovTouchableOpacity
      gaEnabled
      gaText={title}
      onPress={() => onPress?.(cardId, title, category)}
      style={[styles.card, style]}
    >
      <View style={[styles.picture, !hasTexts && styles.roundBelow]}>
        <Image source={{ uri: imageSource }} resizeMode="cover" style={styles.image} accessible={false} />
        {cover}
      </View>
      {hasTexts && (
        <View style={[styles.texts, styles.roundBelow]}>
          <JovText style={styles.category} numberOfLines={card.numberOfLinesForCategory}>
            {category}
          </JovText>
          <JovText style={styles.title} numberOfLines={card.numberOfLinesForTitle}>
            {shownTitle}
          </JovText>
        </View>
      )}
    </JovTouchableOpacity>
  );
}

export const Card = (props: CardProps) => (
  <Frame {...props} shownTitle={props.title ?? ""} cover={props.overlay && <Overlay {...props.overlay} />} />
);

/** Adds the overlay's middle text to the title, instead of showing it over the picture. */
export function CardVariantA(props: CardProps) {
  const { title = "", overlay } = props;
  // A title "Checkup" with the middle text "Free" is shown as "Checkup (Free)". Without a middle
  // text, the title stays as it is.
  const shownTitle = overlay?.middle ? `${title} (${overlay.middle})` : title;
  return <Frame {...props} shownTitle={shownTitle} cover={overlay && <FadeToWhite width="50%" />} />;
}

/**
 * `picture` and `image` have the same height, so change both together. `picture` hides its
 * overflow, which cuts the image and the veil to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 16,
    marginHorizontal: 16,
    marginBottom: 8,
    borderRadius: 20,
    backgroundColor: "$white",
    boxShadow: "2px 2px 3px rgba(0, 0, 0, 0.15)",
  },
  picture: { height: 111, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: "hidden" },
  image: { height: 111 },
  roundBelow: { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  veil: { position: "absolute", top: 0, bottom: 0, right: 0 },
  overlay: { position: "absolute", top: 0, bottom: 0, right: 20, maxWidth: "60%", justifyContent: "center" },
  small: { fontSize: 14, lineHeight: 17, color: "#333333", fontFamily: "SourceSansPro-SemiBold" },
  large: { fontSize: 24, lineHeight: 28, color: "#333333", fontFamily: "SourceSansPro-Bold" },
  texts: { padding: 16, backgroundColor: "$white" },
  category: { fontSize: 14, lineHeight: 16, color: "$healthCardCategoryColor" },
  title: { fontSize: 16, lineHeight: 19, color: "#333333", fontWeight: "600" },
});
