/*
 * Stacks a picture, a header and a footer in an event card, and passes the same event to all
 * three.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { EventCard, type EventCardContent, EventFooter, EventHeader, EventPicture } from "./inner/event";

type CampaignCardProps = EventCardContent;

/** A campaign with its picture. */
export const CampaignCard = memo(function CampaignCard({ style, onPress, ...event }: CampaignCardProps) {
  return (
    <EventCard style={[styles.card, style]} onPress={onPress}>
      <View style={styles.picture}>
        <EventPicture {...event} />
      </View>
      <View style={styles.content}>
        <EventHeader {...event} />
        <EventFooter {...event} />
      </View>
    </EventCard>
  );
});

/**
 * The picture is clipped to the card's radius of 15 at the top, or its square corners would stick
 * out. `minHeight` and `space-between` keep the footer at the bottom when the header is short.
 */
const styles = StyleSheet.create({
  card: { width: 284, borderRadius: 15 },
  picture: { borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: "hidden" },
  content: { minHeight: 128, justifyContent: "space-between", gap: 8, padding: 16 },
});
