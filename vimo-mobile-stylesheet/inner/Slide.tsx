import { ScrollView, StyleSheet } from "react-native";
import { windowSize } from "@/platform/os";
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

export function Slide({ title, description, img, slideWidth }: TutorialSlide & { slideWidth: number }) {
  const uri = img?.source?.uri;
  const ratio = (img?.height || DEFAULT_SIZE) / (img?.width || DEFAULT_SIZE);
  return (
    // With large letters a slide can be higher than a small phone.
    <ScrollView style={{ maxHeight: windowSize().height - ROOM }} contentContainerStyle={styles.slide}>
      {title ? (
        <VimoText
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
      {uri ? <MultimediaFrame uri={uri} width={slideWidth} height={ratio * slideWidth} loop autoPlay /> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  slide: { alignItems: "center", padding: 12 },
  title: { marginTop: 24, marginBottom: 8 },
  description: { marginBottom: 8 },
});
