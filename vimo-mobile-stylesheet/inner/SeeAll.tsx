import { StyleSheet, View } from "react-native";
import { Textlink, type TextlinkProps } from "../Textlink";
import { VimoTheme } from "../VimoTheme";

/** The content of the last card in a carousel: a link to all items. */
export const SeeAll = ({ title, onPress }: Pick<TextlinkProps, "title" | "onPress">) => (
  <View style={styles.middle}>
    <Textlink
      title={title}
      rightIconKey="functional/arrow-stroke-right"
      titleColor={VimoTheme.color.black}
      isInButton
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: "center", justifyContent: "center", padding: 16 } });
