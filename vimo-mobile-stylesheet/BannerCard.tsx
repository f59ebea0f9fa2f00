/*
 * Builds an event card from the shared event parts and lays a gradient with up to two texts over
 * its picture. `BannerCard` keeps the props for the frame and the overlay, and passes the rest on
 * to the picture, the header and the footer. `Veil` picks its colours by the brightness of the
 * picture.
 */
import { LinearGradient } from "expo-linear-gradient";
import { memo } from "react";
import { StyleSheet, type TextStyle, View } from "react-native";
import { EventCard, type EventCardContent, EventFooter, EventHeader, EventPicture, EventText } from "./inner/event";
import { styles as palette } from "./styles";

interface BannerCardProps extends EventCardContent {
  /** The texts over the picture. */
  imageTitle?: string;
  imageSubtitle?: string;
  /** Shows dark texts on a light gradient, for light pictures. */
  isLightImage?: boolean;
}

/**
 * The gradient starts on the left, behind the texts, and fades out to the right, so the other side
 * of the picture stays clear.
 */
const light = {
  veil: ["rgba(255, 255, 255, 0.5)", "rgba(0, 0, 0, 0)"],
  text: { color: palette.colors.mineShaft },
} as const;
/**
 * White texts also get a shadow, which helps where the picture is bright. This set is the default
 * when `isLightImage` is missing.
 */
const dark = {
  veil: ["rgba(0, 0, 0, 0.5)", "rgba(0, 0, 0, 0)"],
  text: {
    color: palette.colors.white,
    textShadowColor: "rgba(0, 0, 0, 0.5)",
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 4,
  },
} as const satisfies { text: TextStyle; veil: readonly string[] };

/**
 * Without texts there is no gradient either, so the picture isn't tinted for nothing. One text is
 * enough to show it.
 */
function Veil({ imageTitle, imageSubtitle, isLightImage }: BannerCardProps) {
  if (!imageTitle && !imageSubtitle) return null;
  const { veil, text } = isLightImage ? light : dark;
  return (
    <LinearGradient colors={veil} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.veil}>
      <View style={styles.half}>
        <EventText bold limit={60} numberOfLines={3} maxFontSizeMultiplier={1.1} fontStyle={[styles.title, text]}>
          {imageTitle}
        </EventText>
        <EventText limit={50} numberOfLines={2} maxFontSizeMultiplier={1.1} fontStyle={[styles.subtitle, text]}>
          {imageSubtitle}
        </EventText>
      </View>
    </LinearGradient>
  );
}

/** A wide card for an event, with texts over its picture. */
export const BannerCard = memo(function BannerCard(props: BannerCardProps) {
  const { style, onPress, imageTitle, imageSubtitle, isLightImage, ...event } = props;
  return (
    <EventCard style={[styles.card, style]} onPress={onPress}>
      <EventPicture {...event}>
        <Veil {...{ imageTitle, imageSubtitle, isLightImage }} />
      </EventPicture>
      <View style={styles.content}>
        <EventHeader {...event} />
        <EventFooter {...event} />
      </View>
    </EventCard>
  );
});

/**
 * `veil` covers the whole picture, and `half` keeps the texts on the strong side of the gradient.
 * With a veil 375 wide, the padding leaves 343, so the texts get 171.5.
 */
const styles = StyleSheet.create({
  card: { width: 375 },
  veil: { ...StyleSheet.absoluteFill, padding: 16 },
  half: { width: "50%", gap: 12 },
  title: { fontSize: 16, lineHeight: 19.2 },
  subtitle: { fontSize: 12, lineHeight: 18 },
  content: { minHeight: 115, justifyContent: "space-between", gap: 8, padding: 16 },
});
