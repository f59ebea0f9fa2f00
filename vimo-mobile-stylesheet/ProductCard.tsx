/*
 * Lays out a product in up to three rows: texts beside a picture, the days with a highlight, and a
 * footer with times, language and a notice. The shared event parts draw the frame and the texts,
 * while this component decides which fields go where.
 */
import { memo } from "react";
import { Image, StyleSheet, View } from "react-native";
import { besidePictureStyle } from "./inner/besidePictureStyle";
import { EventCard, type EventCardContent, EventNotice, EventText, formatRange, hasFooter } from "./inner/event";

type ProductCardProps = EventCardContent;

/** A card for a product, with a small picture at its side. */
export const ProductCard = memo(function ProductCard({ style, onPress, ...product }: ProductCardProps) {
  // `product` is also kept whole, since `hasFooter` and `EventNotice` take all of it.
  const { src, title, subtitle, keyHighlight, startDay, endDay, startTime, endTime, languageText } = product;
  // A range is formatted as soon as one of its ends is known. With neither, the text is an empty
  // string and `formatRange` isn't called.
  return (
    <EventCard style={[styles.card, style]} onPress={onPress}>
      <View style={styles.row}>
        <View style={[styles.texts, besidePictureStyle()]}>
          <EventText look="subtitle" limit={30}>
            {subtitle}
          </EventText>
          <EventText look="title" bold limit={85}>
            {title}
          </EventText>
        </View>
        {src ? <Image source={src} style={styles.picture} accessible={false} /> : null}
      </View>
      <View style={styles.row}>
        <EventText look="range">{startDay || endDay ? formatRange(startDay, endDay) : ""}</EventText>
        <EventText look="largeHighlight" bold limit={8} wrapperStyle={styles.end}>
          {keyHighlight}
        </EventText>
      </View>
      {hasFooter(product) && (
        <View style={styles.row}>
          <EventText look="range">{startTime || endTime ? formatRange(startTime, endTime) : ""}</EventText>
          <EventText look="range" wrapperStyle={styles.shrinking}>
            {languageText}
          </EventText>
          <EventNotice {...product} gap={2} />
        </View>
      )}
    </EventCard>
  );
});

/**
 * Of the width of 343, the padding leaves 311. The picture and the column gap take 135 + 8, so 168
 * remain for the texts beside it. Rows wrap if their parts don't fit, and `end` pushes the
 * highlight to the right.
 */
const styles = StyleSheet.create({
  card: {
    width: 343,
    minHeight: 151,
    justifyContent: "space-between",
    gap: 4,
    borderRadius: 15,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-start", columnGap: 8, rowGap: 4 },
  texts: { gap: 4 },
  picture: { width: 135, height: 75.9 },
  shrinking: { flexShrink: 1 },
  end: { marginLeft: "auto" },
});
