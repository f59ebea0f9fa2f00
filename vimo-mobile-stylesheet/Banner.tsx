/*
 * Lays out a picture and a column of texts with a button side by side in a `Card`. The picture
 * goes through `CacheImage`, whose empty box holds its place until the file is there.
 */
import { StyleSheet, View } from "react-native";
import { CacheImage } from "./CacheImage";
import { Card } from "./Card";
import { VimoButton } from "./VimoButton";
import { VimoText } from "./VimoText";

interface BannerProps {
  title?: string;
  description?: string;
  buttonText?: string;
  onButtonPress?: () => void;
  bannerImage?: { uri?: string };
}

/** A card with a picture beside its texts and its button. */
export function Banner({ title, description, buttonText, onButtonPress, bannerImage }: BannerProps) {
  return (
    <Card>
      <View style={styles.row}>
        <View style={styles.picture}>
          <CacheImage source={bannerImage} resizeMode="contain" style={styles.fill} />
        </View>
        <View style={styles.texts}>
          <VimoText name="Title_L/ComplexContent/Left/MineShaft" bold>
            {title}
          </VimoText>
          <VimoText name="BodyTextS/short-paragraph-15em/Left/MineShaft">{description}</VimoText>
          <VimoButton label={buttonText} onPress={onButtonPress} size="small" />
        </View>
      </View>
    </Card>
  );
}

/**
 * The picture has no height of its own: the row stretches it to the height of the texts, and
 * `fill` takes that over. Widths are split 1 to 2 after the margin, so a row of 308 gives 100 to
 * the picture and 200 to the texts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  picture: { flex: 1, marginRight: 8 },
  fill: { width: "100%", height: "100%" },
  texts: { flex: 2, gap: 8 },
});
