// A pop-up with a few slides. The last slide has a button.
import { memo, useEffect, useRef, useState } from "react";
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DialogView } from "@/platform/accessibility/DialogView";
import { SnapList, type SnapListHandle } from "@/platform/input/SnapList";
import { CarouselIndicator } from "./CarouselIndicator";
import { dwellTime, useAutoplay } from "./inner/autoplay";
import { Slide, type TutorialSlide } from "./inner/Slide";
import { Textlink } from "./Textlink";
import { VimoTheme } from "./VimoTheme";

export interface TutorialPopUpProps {
  slides?: readonly TutorialSlide[];
  btnTitle?: string;
  onPress?: () => void;
  /** Called by the button if there is no `onPress`. */
  onDismiss?: () => void;
  autoplay?: boolean;
  /** How long slides without `durationInMs` are shown. */
  defaultAutoplayInterval?: number;
  /** Called for each slide that is shown, from the first one on. */
  onTutorialCardsChange?: (cardId?: string, bannerId?: string) => void;
  style?: StyleProp<ViewStyle>;
}

const PADDING = 16;
const WIDTH_BEFORE_LAYOUT = 120;

export const TutorialPopUp = memo(function TutorialPopUp(props: TutorialPopUpProps) {
  const { slides = [], btnTitle, onPress, onDismiss, autoplay = true, onTutorialCardsChange, style } = props;
  const list = useRef<SnapListHandle>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  const [width, setWidth] = useState(WIDTH_BEFORE_LAYOUT);
  const slideWidth = width - 2 * PADDING;
  const isLast = currentIndex === slides.length - 1;
  const hasSlides = slides.length > 0;

  const report = (index: number) => onTutorialCardsChange?.(slides[index]?.cardId, slides[index]?.bannerId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the pop-up has slides
  useEffect(() => {
    if (hasSlides) report(0);
  }, [hasSlides]);

  function show(index: number) {
    if (index === currentIndex) return;
    setCurrentIndex(index);
    report(index);
  }

  const { isExplored, region } = useAutoplay({
    isOn: autoplay && hasSlides && !isLast,
    item: String(currentIndex),
    dwell: dwellTime(slides[currentIndex]?.durationInMs, props.defaultAutoplayInterval),
    turn() {
      list.current?.scrollTo(currentIndex + 1);
      show(currentIndex + 1);
    },
  });
  // With a screen reader or a keyboard, every slide has the button.
  const hasButton = isExplored || isLast;

  if (!hasSlides) return null;
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => setWidth(layout.width || width);
  return (
    <DialogView {...region} aria-label={slides[0]?.title} style={[styles.card, style]} onLayout={measure}>
      <SnapList ref={list} horizontal isPaged pitch={slideWidth} onRest={show}>
        {slides.map((slide, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the slides of one card share its id, and keep their order
          <Slide key={index} {...slide} isFirst={index === 0} slideWidth={slideWidth} />
        ))}
      </SnapList>
      <CarouselIndicator horizontal theme="dark" total={slides.length} currentIndex={currentIndex} />
      <View
        style={[styles.foot, !hasButton && styles.hidden]}
        pointerEvents={hasButton ? "auto" : "none"}
        aria-hidden={!hasButton}
      >
        <Textlink
          title={btnTitle}
          rightIconKey="functional/arrow-stroke-right"
          // A hidden button does nothing, since a keyboard can still reach it.
          onPress={hasButton ? (onPress ?? onDismiss) : undefined}
        />
      </View>
    </DialogView>
  );
});

const styles = StyleSheet.create({
  card: {
    padding: PADDING,
    borderRadius: 15,
    backgroundColor: VimoTheme.color.white,
    boxShadow: "0 2px 3.84px rgba(0, 0, 0, 0.25)",
  },
  foot: { flexDirection: "row", justifyContent: "flex-end", width: "100%" },
  hidden: { opacity: 0 },
});
