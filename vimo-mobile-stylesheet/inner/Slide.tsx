import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { hiddenFromReadersProps } from "@/platform/accessibility/DialogView";
import { windowSize } from "@/platform/device/os";
import { MultimediaFrame } from "../MultimediaFrame";
import { VimoText } from "../VimoText";
import { lineLimit } from "./lineLimit";

export interface TutorialSlide {
  title?: string;
  description?: string;
  /** A picture or an animation, with its own size. */
  img?: { source?: { uri?: string }; width?: number; height?: number };
  /** How long the slide is shown. Values up to 2000 are ignored. */
  durationInMs?: number;
  cardId?: string;
  bannerId?: string;
}

const DEFAULT_SIZE = 327;
/** The height that a pop-up needs around its slide, in points: for the margins, the dots and the button. */
const SPACE_AROUND = 160;
/** The slide's own padding, above and below its content. */
const PADDING = 28;
/** A picture that would have to shrink below this height isn't shown. */
const MIN_PICTURE_HEIGHT = 80;

/** Returns the height for a picture, or 0 if there isn't enough room. That happens with large fonts on small phones. */
function fittingHeight(wanted: number, room: number): number {
  return room >= Math.min(wanted, MIN_PICTURE_HEIGHT) ? Math.min(wanted, room) : 0;
}

interface Props extends TutorialSlide {
  /** The first slide's title is the name of the dialog, so screen readers skip it here. */
  isFirst: boolean;
  slideWidth: number;
}

export function Slide({ title, description, img, isFirst, slideWidth }: Props) {
  const [textHeight, setTextHeight] = useState(0);
  const maxHeight = windowSize().height - SPACE_AROUND;
  const uri = img?.source?.uri;
  const ratio = (img?.height || DEFAULT_SIZE) / (img?.width || DEFAULT_SIZE);
  const height = fittingHeight(ratio * slideWidth, maxHeight - textHeight - PADDING);
  return (
    // Scrolls, since the texts alone can be higher than the phone.
    <ScrollView style={{ maxHeight }} contentContainerStyle={styles.slide}>
      <View onLayout={({ nativeEvent }) => setTextHeight(nativeEvent.layout.height)}>
        {title ? (
          <VimoText
            {...(isFirst ? hiddenFromReadersProps : { role: "heading" })}
            name="SmallModuleTitle/ComplexContent/Center/MineShaft"
            numberOfLines={lineLimit(2)}
            wrapperStyle={styles.title}
          >
            {title}
          </VimoText>
        ) : null}
        {description ? (
          <VimoText
            name="BodyTextS/short-paragraph-15em/Center/MineShaft"
            numberOfLines={lineLimit(4)}
            wrapperStyle={styles.description}
          >
            {description}
          </VimoText>
        ) : null}
      </View>
      {uri && height ? <MultimediaFrame uri={uri} width={height / ratio} height={height} loop autoPlay /> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  slide: { alignItems: "center", padding: 12 },
  title: { marginTop: 24, marginBottom: 8 },
  description: { marginBottom: 8 },
});
