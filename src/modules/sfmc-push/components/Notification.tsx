// The card of one message.
import { memo } from "react";
import { View } from "react-native";
import { t } from "@/framework/texts";
import type { InboxMessage } from "@/src/shared/notifications/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { categoryLabel, formatTimeString, previewOf } from "../messageTexts";

interface Props {
  message: InboxMessage;
  /** Must be the same function in each render, so that a long list renders only the card that changed. */
  onPress(message: InboxMessage): void;
}

export const Notification = memo(function Notification({ message, onPress }: Props) {
  const { subject, category, msgDate, isRead } = message;
  return (
    <JovTouchableOpacity gaEnabled gaText={subject} onPress={() => onPress(message)} style={styles.card}>
      {!isRead && <View role="img" aria-label={t("UI_SPOKEN_UNREAD_MESSAGE")} testID="unread" style={styles.dot} />}
      <JovText numberOfLines={2} style={styles.subject}>
        {subject}
      </JovText>
      <JovText numberOfLines={2} style={styles.preview}>
        {previewOf(message.message)}
      </JovText>
      <View style={styles.caption}>
        <JovText style={[styles.captionText, styles.category]}>{categoryLabel(category)}</JovText>
        <JovText style={styles.captionText}>{formatTimeString(msgDate)}</JovText>
      </View>
    </JovTouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: {
    marginBottom: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: "$white",
    boxShadow: "0 0 8px rgba(0, 0, 0, 0.08)",
  },
  dot: {
    position: "absolute",
    top: 8,
    left: 8,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: "$redDotColor",
  },
  subject: { color: "$textColor", fontWeight: "600", lineHeight: 22 },
  preview: { marginTop: 4, color: "$textColor", fontSize: "$fontSizeBodyText1", lineHeight: 20 },
  caption: { flexDirection: "row", flexWrap: "wrap", columnGap: 12, marginTop: 8 },
  captionText: { color: "#666666", fontSize: "$fontSizeCaption1", lineHeight: 18 },
  category: { flexGrow: 1 },
});
