/*
 * Stacks a picture and a centred label, for tiles such as the services on a policy's page.
 */
import { Image, type ImageSourcePropType, View } from "react-native";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  /**
   * Without a picture its space of 48 by 48 stays empty, so the labels of neighbouring tiles still
   * line up.
   */
  icon?: ImageSourcePropType;
  label: string;
}

/** A picture above its label. It doesn't react to presses itself: put it into a touchable. */
export function IconButton({ icon, label }: Props) {
  return (
    <View style={styles.column}>
      <Image source={icon} style={styles.picture} accessible={false} />
      <View style={styles.box}>
        <JovText style={styles.label}>{label}</JovText>
      </View>
    </View>
  );
}

/**
 * Two lines of 15 need 30, so boxes with one or two lines of text have the same height.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center" },
  picture: { width: 48, height: 48, marginBottom: 4 },
  box: { minHeight: 31 },
  label: { color: "#494df4", fontSize: 12, lineHeight: 15, fontWeight: "600", textAlign: "center" },
});
