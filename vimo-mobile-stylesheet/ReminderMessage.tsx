/*
 * Draws one message with a cross beside it that dismisses it. The two press areas are siblings,
 * not nested, so each press reaches just one callback. Nothing is hidden here: the line stays
 * until the parent stops rendering it.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { accessibleLabel } from "./inner/accessibleLabel";
import { lineLimit } from "./inner/lineLimit";
import { PlainTouchable } from "./inner/PlainTouchable";
import { styles as palette } from "./styles";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoText } from "./VimoText";

interface ReminderMessageProps {
  /**
   * Also passed to the spoken label of the cross, which has no text of its own.
   */
  message?: string;
  msgOnPress?: () => void;
  msgDismissOnPress?: () => void;
  /** The icon of the button that dismisses the message. */
  iconKey?: VimoIconProps["iconKey"];
  /** Unique within a list. */
  id?: string;
  style?: StyleProp<ViewStyle>;
}

export const ReminderMessage = memo(function ReminderMessage(props: ReminderMessageProps) {
  // Without an `id`, the native id and both test ids end in "undefined", so several such lines
  // would share them.
  const { message, msgOnPress, msgDismissOnPress, iconKey, id, style } = props;
  return (
    <View nativeID={`reminder-${id}`} style={[styles.line, style]}>
      <PlainTouchable
        testID={`${VimoTestId.BUTTON_REMINDER}-message-${id}`}
        onPress={msgOnPress}
        style={styles.message}
      >
        <VimoText name="Title_L/LooseContent/Left/MineShaft" numberOfLines={lineLimit(2)}>
          {message}
        </VimoText>
      </PlainTouchable>
      <PlainTouchable
        testID={`${VimoTestId.BUTTON_REMINDER}-message-dismiss-${id}`}
        aria-label={accessibleLabel("UI_SPOKEN_DISMISS", message)}
        onPress={msgDismissOnPress}
        style={styles.dismiss}
      >
        <VimoIcon iconKey={iconKey || "functional/close"} color={palette.colors.primary[300]} />
      </PlainTouchable>
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  message: { flex: 1, justifyContent: "center", minHeight: 44, paddingVertical: 3 },
  // Large enough for a finger. The negative margin aligns the cross with the end of the line.
  dismiss: { alignItems: "center", justifyContent: "center", width: 44, height: 44, marginRight: -12 },
});
