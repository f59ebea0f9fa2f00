/*
 * Lays out one row with an icon on the left and a title above its description on the right. `memo`
 * skips rendering while the three props stay the same.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { VimoIcon, type VimoIconProps } from "../VimoIcon";
import { VimoText } from "../VimoText";

export interface PermissionItemProps {
  iconKey?: VimoIconProps["iconKey"];
  title?: string;
  description?: string;
}

export const PermissionItem = memo(function PermissionItem({ iconKey, title, description }: PermissionItemProps) {
  return (
    <View style={styles.item}>
      <View style={styles.icon}>
        <VimoIcon iconKey={iconKey} />
      </View>
      <View style={styles.texts}>
        <VimoText name="Title_S/LooseContent/Left/MineShaft">{title}</VimoText>
        <VimoText name="BodyTextS/short-paragraph-15em/Left/MineShaft">{description}</VimoText>
      </View>
    </View>
  );
});

/**
 * The icon's column has a fixed width, so the texts start 16 + 8 = 24 points from the left,
 * whatever the icon.
 */
const styles = StyleSheet.create({
  item: { flexDirection: "row", marginTop: 16 },
  icon: { width: 16, marginTop: 2 },
  texts: { flex: 1, marginLeft: 8, marginRight: 16 },
});
