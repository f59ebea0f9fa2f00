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
  /** A picture or an animation with its own size. */
  img?: { source?: { uri?: string }; width?: number; height?: number };
  /** How long it stays. Two seconds and less don't count. */
  durationInMs?: number;
  cardId?: string;
  bannerId?: string;
}

const DEFAULT_SIZE = 327;
/** What a pop-up leaves free above and below, with its dots and its button. */
const ROOM = 160;
/** The slide's own edges, above and below its content. */
const EDGES = 28;
/** Below this height a picture that had to shrink shows nothing any more. */
const SMALLEST = 80;

/** The height that's left for a picture. With large letters on a small phone that may be none. */
function fittingHeight(wanted: number, room: number): number {
  return room >= Math.min(wanted, SMALLEST) ? Math.min(wanted, room) : 0;
}

interface Props extends TutorialSlide {
  /** Its title is that of the dialog. */
  isFirst: boolean;
  slideWidth: number;
}

export function Slide({ title, description, img, isFirst, slideWidth }: Props) {
  const [textHeight, setTextHeight] = useState(0);
  const maxHeight = windowSize().height - ROOM;
  const uri = img?.source?.uri;
  const ratio = (img?.height || DEFAULT_SIZE) / (img?.width || DEFAULT_SIZE);
  const height = fittingHeight(ratio * slideWidth, maxHeight - textHeight - EDGES);
  return (
    // The texts alone can be higher than the phone.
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
