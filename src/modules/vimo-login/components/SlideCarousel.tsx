// The slides of the welcome screen. They change by themselves, and start again after the last one.
import { useEffect, useRef, useState } from "react";
import { Image, View } from "react-native";
import { useSafeAreaFrame } from "react-native-safe-area-context";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { useMotionPause } from "@/platform/accessibility/useMotionPause";
import { SnapList, type SnapListHandle } from "@/platform/input/SnapList";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { pictures } from "../assets/slides.generated";

const DWELL_TIME = 5000;

const pictureTable = new Map(pictures);

export interface Slide {
  /** The key of a picture in `slides.generated.ts`. */
  image?: string;
  text?: MultiLanguageText;
  subText?: MultiLanguageText;
}

interface Props {
  slides: readonly Slide[];
  language: string;
  /** The picture's share of the slide's height, from 0 to 1. */
  pictureShare: number;
}

function Page({ slide, language, pictureShare }: { slide: Slide } & Omit<Props, "slides">) {
  const picture = pictureTable.get(slide.image ?? "")?.();
  const text = resolveMultiLangStringByLang(slide.text, language);
  const subText = resolveMultiLangStringByLang(slide.subText, language);
  return (
    <View style={styles.page}>
      {picture && (
        <Image source={picture} resizeMode="contain" style={[styles.picture, { height: `${pictureShare * 100}%` }]} />
      )}
      {text !== "" && <JovText style={styles.text}>{text}</JovText>}
      {subText !== "" && <JovText style={styles.subText}>{subText}</JovText>}
    </View>
  );
}

export function SlideCarousel({ slides, language, pictureShare }: Props) {
  const { width } = useSafeAreaFrame();
  const list = useRef<SnapListHandle>(null);
  const [current, setCurrent] = useState(0);
  const { isStill, region } = useMotionPause();

  useEffect(() => {
    if (isStill) return;
    const timer = setInterval(() => list.current?.scrollTo((current + 1) % slides.length), DWELL_TIME);
    return () => clearInterval(timer);
  }, [current, slides.length, isStill]);

  const keys = slides.map((_slide, index) => index);
  return (
    <View {...region} style={styles.carousel}>
      <SnapList ref={list} pitch={width} horizontal isPaged onRest={setCurrent} contentStyle={styles.pages}>
        {slides.map((slide, index) => (
          <Page key={keys[index]} slide={slide} language={language} pictureShare={pictureShare} />
        ))}
      </SnapList>
      <View style={styles.dots} aria-hidden>
        {keys.map((key) => (
          <View key={key} style={[styles.dot, key === current && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  pages: { height: "100%" },
  page: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 32 },
  picture: { flexShrink: 1, aspectRatio: 1, marginBottom: 8 },
  text: {
    color: "$vimoAppColor",
    fontSize: "$fontSizeBodyText3",
    fontWeight: "600",
    lineHeight: 24,
    textAlign: "center",
  },
  subText: { marginTop: 4, color: "#666666", lineHeight: 20, textAlign: "center" },
  dots: { flexDirection: "row", alignSelf: "center", paddingVertical: 8, gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: "$gray" },
  currentDot: { backgroundColor: "$vimoAppColor" },
});
