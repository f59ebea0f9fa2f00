// Introduces the app on a few pages. Customers see it once.
import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { emptyList } from "@/framework/empty";
import { homePagePopUpRegistry } from "@/framework/registries";
import { I18n } from "@/framework/texts";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { useScreenReader } from "@/platform/accessibility/accessibilitySettings";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { windowSize } from "@/platform/device/os";
import { SnapList } from "@/platform/input/SnapList";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj } from "@/src/shared/customer/newMarks";
import { closeScreen } from "@/src/utils/closeScreen";
import { useBackKey } from "@/src/utils/useBackKey";
import { useNoTopBar } from "@/src/utils/useNoTopBar";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CarouselIndicator } from "@/vimo-mobile-stylesheet/CarouselIndicator";
import { definition } from "../definition";
import { getConfig } from "../selectors";
import { IntroPage } from "./IntroPage";

function useFinish(componentId: string) {
  const dispatch = useDispatch();
  const finish = () => {
    dispatch(updateReadState(getNewReadStateObj(definition.moduleName, false)));
    homePagePopUpRegistry.setJourneyEnded(definition.moduleName);
    closeScreen(componentId);
  };
  const press = (eventLabel: "Skip" | "Get Started") => {
    const event = { event: "clickAnimationButton", eventCategory: "animation", eventAction: "introduction animation" };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload: { ...event, eventLabel } });
    finish();
  };
  return { finish, press };
}

interface Props extends Pick<TopBarProps, "mergeTopNavBarOptions"> {
  componentId: string;
}

export function IntroScreen({ componentId, mergeTopNavBarOptions }: Props) {
  const { slides = emptyList, skip, getStarted } = useSelector(getConfig);
  const [index, setIndex] = useState(0);
  const { top, bottom } = useSafeAreaInsets();
  const { finish, press } = useFinish(componentId);
  useStatusBar(componentId, "dark");
  useNoTopBar(componentId, mergeTopNavBarOptions);

  const skipText = resolveMultiLangStringByLang(skip, I18n.locale);
  const startText = resolveMultiLangStringByLang(getStarted, I18n.locale);
  const welcome = slides[0]?.description?.[I18n.locale] ?? [];
  // Screen readers begin at "Skip", so announce the first page. The customer doesn't expect this screen, which opens by
  // itself.
  useAnnouncement(welcome.map(({ text }) => text).join(""));
  const isComplete = slides.length > 0 && skipText !== "" && startText !== "";
  // Screen reader users get the button on every page.
  const hasStart = useScreenReader() || index === slides.length - 1;

  const end = useEffectEvent(finish);
  // Closes the screen if its content is incomplete: without the buttons, the customer couldn't leave it.
  useEffect(() => {
    if (!isComplete) end();
  }, [isComplete]);

  useBackKey(() => press("Skip"));

  if (!isComplete) return <View style={styles.screen} />;
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <JovTouchableOpacity gaEnabled gaText={skipText} onPress={() => press("Skip")} style={styles.skip}>
        <JovText style={styles.skipText}>{skipText}</JovText>
      </JovTouchableOpacity>
      <SnapList horizontal isPaged pitch={windowSize().width} onRest={setIndex}>
        {slides.map((slide, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the slides keep their order
          <IntroPage key={place} {...slide} isShown={place === index} isNear={Math.abs(place - index) < 2} />
        ))}
      </SnapList>
      <CarouselIndicator horizontal total={slides.length} currentIndex={index} style={styles.dots} />
      <View style={styles.foot}>
        {hasStart && (
          <JovTouchableOpacity gaEnabled gaText={startText} onPress={() => press("Get Started")} style={styles.start}>
            <JovText style={styles.startText}>{startText}</JovText>
          </JovTouchableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$white" },
  skip: { alignSelf: "flex-end", minHeight: 44, justifyContent: "center", paddingHorizontal: 24 },
  skipText: { fontWeight: "600", color: "$vimoAppColor" },
  dots: { marginVertical: 16 },
  // Keeps room for the button, so that the pages don't move when it appears.
  foot: { minHeight: 72, paddingHorizontal: 24, alignItems: "center" },
  start: {
    minWidth: 240,
    minHeight: 48,
    justifyContent: "center",
    paddingVertical: 10,
    paddingHorizontal: 32,
    borderRadius: 24,
    backgroundColor: "$vimoAppColor",
  },
  startText: { fontWeight: "600", color: "$white", textAlign: "center" },
});
