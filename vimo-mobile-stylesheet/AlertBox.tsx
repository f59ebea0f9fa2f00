/*
 * Draws a tinted row with an optional icon and a message that takes the remaining width.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoText } from "./VimoText";

interface AlertBoxProps {
  message?: string;
  /**
   * Without it, neither the icon nor its margin is drawn, and the message starts at the left edge
   * of the box's padding.
   */
  iconKey?: VimoIconProps["iconKey"];
}

/** A tinted box for something important on a page. */
export const AlertBox = memo(function AlertBox({ message, iconKey }: AlertBoxProps) {
  return (
    <View style={styles.box}>
      {iconKey ? <VimoIcon iconKey={iconKey} width={24} height={24} style={styles.icon} /> : null}
      <VimoText name="BodyTextS/short-paragraph-15em/Left/MineShaft" wrapperStyle={styles.message}>
        {message}
      </VimoText>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexDirection: "row", borderRadius: 8, padding: 8, backgroundColor: "#eff3f9" },
  icon: { marginRight: 8 },
  message: { flex: 1 },
});
