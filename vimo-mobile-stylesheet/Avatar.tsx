/*
 * Shows a round-trip free greeting row: a picture chosen by gender, then the message above the
 * customer's name. The picture and the name are separate buttons with their own handlers.
 */
import { memo } from "react";
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { img } from "./img";
import { PlainTouchable } from "./inner/PlainTouchable";
import { VimoTestId } from "./VimoTestId";
import { VimoText } from "./VimoText";

interface AvatarProps {
  message?: string;
  username?: string;
  /** "M", "F", or anything else for a neutral picture. */
  userGender?: string;
  /**
   * Should lead to the same place as `nameOnPress`, because screen readers and keyboards can reach
   * only the name.
   */
  iconOnPress?: () => void;
  nameOnPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The keys are case-sensitive: "m" finds nothing and gets the neutral picture, as does the empty
 * default for a missing gender.
 */
const pictures = new Map([
  ["M", "male-avatar"],
  ["F", "female-avatar"],
]);

/** A greeting with the customer's picture and name. */
export const Avatar = memo(function Avatar(props: AvatarProps) {
  const { message, username, userGender = "", iconOnPress, nameOnPress, style } = props;
  return (
    <View style={[styles.row, style]}>
      {/* Screen readers and keyboards skip the picture, since they can use the name. */}
      <PlainTouchable
        testID={`${VimoTestId.BUTTON_AVATAR}-icon`}
        accessible={false}
        focusable={false}
        aria-hidden
        onPress={iconOnPress}
      >
        <Image source={img(pictures.get(userGender) ?? "unisex-avatar")} style={styles.picture} />
      </PlainTouchable>
      <View style={styles.texts}>
        <VimoText name="BodyTextL/normal-12em/Center/MineShaft" fontStyle={styles.message}>
          {message}
        </VimoText>
        <PlainTouchable testID={`${VimoTestId.BUTTON_AVATAR}-name`} onPress={nameOnPress} style={styles.name}>
          <VimoText name="Title_L/LooseContent/Left/MineShaft">{username}</VimoText>
        </PlainTouchable>
      </View>
    </View>
  );
});

/**
 * The row stretches the texts to at least the picture's height of 48, and `space-between` then
 * puts the message at the top and the name at the bottom. `flexShrink` and `maxWidth` keep a long
 * name inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  picture: { width: 48, height: 48 },
  texts: { flexShrink: 1, alignItems: "flex-start", justifyContent: "space-between", marginLeft: 16 },
  message: { textAlign: "left" },
  name: { maxWidth: "100%" },
});
