import { useEffect, useMemo, useRef } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "@/framework/texts";
import { useScreenReader } from "@/platform/accessibility/accessibilitySettings";
import { windowSize } from "@/platform/device/os";
import { Animation, type AnimationHandle } from "@/platform/media/Animation";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import type { IntroSlide } from "../types";

const MARGIN = 24;

/** Plays the animation once each time the page is shown. */
function Picture({ image, isShown }: { image: string; isShown: boolean }) {
  const player = useRef<AnimationHandle>(null);
  const source = useMemo(() => assetsMapping.animation(image), [image]);
  useEffect(() => {
    if (!isShown) return;
    player.current?.reset();
    player.current?.play();
  }, [isShown]);
  return source && <Animation ref={player} source={source} style={[styles.picture, !isShown && styles.hidden]} />;
}

interface Props extends IntroSlide {
  isShown: boolean;
  /** True for the current page and its neighbours. Animations are large, so the other pages don't load theirs yet. */
  isNear: boolean;
}

export function IntroPage({ image = "", description = {}, isShown, isNear }: Props) {
  const runs = description[I18n.locale] ?? [];
  const size = windowSize().width - 2 * MARGIN;
  // Screen reader users reach the next page without a swipe, so no page may be hidden from them.
  const isHidden = !useScreenReader() && !isShown;
  return (
    <View style={styles.page} aria-hidden={isHidden}>
      {/* Shrinks if the text needs the space. */}
      <View style={[styles.frame, { width: size, height: size }]}>
        {isNear && <Picture image={image} isShown={isShown} />}
      </View>
      <ScrollView style={styles.words}>
        <JovText style={styles.text}>
          {runs.map(({ text, highlighted }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces keep their order
            <JovText key={place} style={[styles.text, highlighted && styles.highlighted]}>
              {text}
            </JovText>
          ))}
        </JovText>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: MARGIN },
  frame: { flexShrink: 1 },
  picture: { width: "100%", height: "100%" },
  hidden: { opacity: 0 },
  words: { flexGrow: 0, flexShrink: 0, maxHeight: "100%" },
  text: { marginTop: 24, fontSize: 20, lineHeight: 28, color: "#5f5f5f", textAlign: "center" },
  highlighted: { fontWeight: "600", color: "$textColor" },
});
