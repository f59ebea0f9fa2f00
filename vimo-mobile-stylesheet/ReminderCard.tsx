/*
 * Lists reminders in a card, below a heading and a button for viewing all. It keeps no state: a
 * dismissed reminder stays visible until the parent passes a list without it. Each entry is drawn
 * by a `ReminderMessage`, whose callbacks take no arguments, so the functions created here add the
 * reminder's id, link and type.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PlainTouchable } from "./inner/PlainTouchable";
import { strongShadow } from "./inner/strongShadow";
import { ReminderMessage } from "./ReminderMessage";
import { styles as palette } from "./styles";
import { VimoTestId } from "./VimoTestId";
import { VimoText } from "./VimoText";
import { VimoTheme } from "./VimoTheme";

interface Reminder {
  /**
   * May occur twice in a list. The parent gets it back unchanged, without the index that is added
   * for drawing.
   */
  id: string;
  /** The kind of reminder. */
  type: string;
  message: string;
  /**
   * If it's missing or empty, pressing the message does nothing.
   */
  link?: string;
}

interface ReminderCardProps {
  title?: string;
  reminders?: readonly Reminder[];
  linkBtnTitle?: string;
  viewAllOnPress?: () => void;
  messageOnDismiss: (id: string, type: string) => void;
  /** Only called for reminders with a link. */
  messageOnPress: (link: string, type: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Renders nothing if there are no reminders. */
export const ReminderCard = memo(function ReminderCard(props: ReminderCardProps) {
  const { title, reminders = [], linkBtnTitle, viewAllOnPress, messageOnDismiss, messageOnPress, style } = props;
  // A hook added to this component has to stand above this return, or the number of hooks would
  // change once reminders arrive.
  if (!reminders.length) return null;
  return (
    <View style={[styles.card, style]}>
      <View style={styles.bar} />
      <View style={styles.header}>
        <VimoText role="heading" name="Title_L/ComplexContent/Left/MineShaft" wrapperStyle={styles.title}>
          {title}
        </VimoText>
        <PlainTouchable testID={`${VimoTestId.BUTTON_REMINDER}-view-all`} onPress={viewAllOnPress} hitSlop={14}>
          <VimoText name="Title_S/ComplexContent/Right/Indigo">{linkBtnTitle}</VimoText>
        </PlainTouchable>
      </View>
      <View style={styles.divider} />
      <View style={styles.messages}>
        {reminders.map(({ id, type, message, link }, index) => {
          // The index keeps repeated ids apart: two reminders with the id "a" become "a-0" and
          // "a-1". It also means that keys change when an earlier reminder goes. After "a-0" is
          // dismissed, "b-1" becomes "b-0" and is mounted anew, so a line can't keep state of its
          // own.
          const lineId = `${id}-${index}`;
          return (
            <ReminderMessage
              key={lineId}
              id={lineId}
              message={message}
              msgDismissOnPress={() => messageOnDismiss(id, type)}
              msgOnPress={() => link && messageOnPress(link, type)}
            />
          );
        })}
      </View>
    </View>
  );
});

/**
 * The bar repeats the card's corner radius of 10; change both together. The header wraps, so a
 * long title pushes the button onto the next line instead of squeezing it.
 */
const styles = StyleSheet.create({
  card: { width: "100%", borderRadius: 10, backgroundColor: VimoTheme.white, ...strongShadow },
  bar: { height: 8, borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: VimoTheme["jov-blue"] },
  header: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 16,
    rowGap: 8,
    padding: 16,
  },
  title: { flexShrink: 1 },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: palette.colors.grey[300] },
  // Small, since each message has its own space above and below the text.
  messages: { paddingHorizontal: 16, paddingVertical: 6 },
});
