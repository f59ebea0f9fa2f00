// A tip at the right edge of the employee benefits screens. Its tab hides the text and shows it again.
import { useEffect, useEffectEvent, useState } from "react";
import { Animated, Image, type ImageSourcePropType, View } from "react-native";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { canUseNativeDriver } from "@/platform/device/os";
import { openUrl } from "@/platform/links/links";
import { hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "@/framework/spokenTexts";

interface SlideStickyBannerProps {
  text?: string;
  onClose: () => void;
  backgroundColor?: string;
  landingUrl?: string;
  /** The time until it fades in, in ms. */
  delayTime?: number;
  /** Sent with the banner's analytics events. */
  screenName?: string;
  language?: string;
}

const cross: ImageSourcePropType = require("@/src/utils/assets/images/icon-16-px-functional-cross-blue.png");
const arrow: ImageSourcePropType = require("@/src/utils/assets/images/icon-16-px-functional-arrow-blue.png");

const FADE_MS = 300;
const SLIDE_MS = 1000;
/** The distance that moves the text behind the tab, in points. */
const SLIDE = 253;

const animate = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: canUseNativeDriver() }).start();

export function SlideStickyBanner(props: SlideStickyBannerProps) {
  const { text = "", onClose, backgroundColor = "#40c1d4", landingUrl, delayTime = 0, screenName, language } = props;
  const [fade] = useState(() => new Animated.Value(0));
  const [slide] = useState(() => new Animated.Value(0));
  /** Undefined until the banner is shown. */
  const [isExpanded, setExpanded] = useState<boolean>();
  const isShown = isExpanded !== undefined;

  const report = (action: string) => {
    const eventAction = `${action} - EB - ${text}`;
    const payload = { event: "clickBanner", eventCategory: "banner - EB", eventAction, eventLabel: screenName };
    store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
    hostFunctions.trackClickBanner("EB", action, "EB", text);
  };

  const start = useEffectEvent(() => {
    const timer = setTimeout(() => setExpanded(true), delayTime);
    report("display");
    return () => clearTimeout(timer);
  });
  useEffect(() => start(), []);
  useEffect(() => {
    if (isShown) animate(fade, 1, FADE_MS);
  }, [isShown, fade]);

  const open = () => {
    if (landingUrl) openUrl(landingUrl);
    report("click");
  };
  const toggle = () => {
    animate(slide, isExpanded ? 1 : 0, SLIDE_MS);
    report(isExpanded ? "collapse" : "expand");
    setExpanded(!isExpanded);
  };
  const close = () => {
    onClose();
    report("close");
  };

  // An invisible banner would still take touches that are meant for the page.
  if (!isShown) return null;
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [0, SLIDE] });
  // The arrow in the picture points to the left. It's rotated to show where the next press moves the panel.
  const rotate = slide.interpolate({ inputRange: [0, 1], outputRange: ["180deg", "360deg"] });
  const tips = language === "en" ? "Tips" : "貼士";
  return (
    <View pointerEvents="box-none" style={styles.area}>
      <View style={styles.above} />
      <Animated.View style={[styles.close, { opacity: fade }]}>
        <JovTouchableWithoutFeedback gaEnabled gaText="Close" onPress={close} hitSlop={{ top: 16, left: 16, right: 8 }}>
          <View aria-label={hostFunctions.t("UI_SPOKEN_CLOSE")} style={styles.disc}>
            <Image source={cross} style={styles.cross} accessible={false} />
          </View>
        </JovTouchableWithoutFeedback>
      </Animated.View>
      <Animated.View style={[styles.banner, { opacity: fade }]}>
        <Animated.View style={[styles.panel, { backgroundColor, transform: [{ translateX }] }]}>
          <JovTouchableWithoutFeedback gaEnabled gaText={text} onPress={open}>
            <View role="link" style={styles.tip}>
              <JovText style={[styles.text, styles.tipText]} numberOfLines={2}>
                {text}
              </JovText>
            </View>
          </JovTouchableWithoutFeedback>
        </Animated.View>
        <JovTouchableWithoutFeedback gaEnabled gaText={tips} onPress={toggle}>
          <View aria-expanded={isExpanded} style={[styles.tab, { backgroundColor }]}>
            <JovText style={styles.text} maxFontSizeMultiplier={1}>
              {tips}
            </JovText>
            <Animated.View style={{ transform: [{ rotate }] }}>
              <Image source={arrow} style={styles.arrow} accessible={false} />
            </Animated.View>
          </View>
        </JovTouchableWithoutFeedback>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    width: 293,
    // Leaves room for the floating chat button.
    paddingBottom: 44,
    zIndex: 10,
  },
  /** The space above the banner. It shrinks on small phones. */
  above: { flexBasis: 352, flexShrink: 1, pointerEvents: "none" },
  close: { alignSelf: "flex-end", marginRight: 8, marginBottom: 6, zIndex: 100, elevation: 25 },
  // Needs a background of its own, since the page's text is behind it.
  disc: {
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    backgroundColor: "$white",
    boxShadow: "0 1px 4px rgba(0, 0, 0, 0.3)",
  },
  cross: { width: 16, height: 16 },
  banner: { height: 60 },
  panel: {
    position: "absolute",
    top: 0,
    left: 24,
    right: 0,
    height: 60,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.25)",
  },
  tip: { flex: 1, justifyContent: "center", paddingLeft: 16, paddingVertical: 8 },
  text: { fontSize: 14, lineHeight: 17, fontWeight: "600", color: "$white" },
  tipText: { width: 200 },
  tab: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 50,
    height: 60,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    zIndex: 10,
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.25)",
  },
  arrow: { width: 16, height: 16 },
});
