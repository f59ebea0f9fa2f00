// A card over the dimmed home screen, which shows the customer's banners one after the other.
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { dismissCustomOverlay } from "@/framework/navigation/navigationService";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { actionRegistry, homePagePopUpRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { deepLinkToDeepLink } from "@/framework/system/deepLinkActions";
import { t } from "@/framework/texts";
import { ErrorBoundary } from "@/framework/wrappers/ErrorBoundary";
import { DialogView, hiddenFromReadersProps } from "@/platform/accessibility/DialogView";
import { useMotionPause } from "@/platform/accessibility/useMotionPause";
import { windowSize } from "@/platform/device/os";
import { frontScreenId } from "@/platform/navigation/navigation";
import { LoopingPager, type LoopingPagerHandle } from "@/src/components/LoopingPager";
import { NextPageButton } from "@/src/components/NextPageButton";
import { PopUpBackdrop } from "@/src/components/PopUpBackdrop";
import { trackClickBanner, trackClickCtaButton } from "@/src/shared/analytics/actions/analyticsEvents";
import type { HomeBanner } from "@/src/shared/customer/types";
import { useBackKey } from "@/src/utils/useBackKey";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CarouselIndicator } from "@/vimo-mobile-stylesheet/CarouselIndicator";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { getHomeBanners } from "../homePopUps";
import { OVERLAY_BANNER_NAME } from "../journeyNames";
import { BannerPicture } from "./BannerPicture";
import "@/framework/spokenTexts";

const MARGIN = 16;
const DWELL_MS = 3000;
/** A picture's height, divided by its width. */
const PICTURE_RATIO = 0.6;
/** The line of business in reports. These banners don't belong to one. */
const LOB = "";

function report(action: "display" | "close" | "click", { title = "" }: Partial<HomeBanner>, eventLabel: string): void {
  const eventAction = `${action} - ${LOB} - ${title}`;
  const payload = { event: "clickBanner", eventCategory: `banner - ${LOB}`, eventAction, eventLabel };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackClickBanner(LOB, action, LOB, title);
}

interface Props {
  /** The overlay's id. */
  componentId: string;
}

function closeBanner(componentId: string): void {
  dismissCustomOverlay(componentId);
  homePagePopUpRegistry.setJourneyEnded(OVERLAY_BANNER_NAME);
}

/** Keeps the height of the longest text so far. Otherwise the card would change its height with each banner. */
function Texts({ title, desc }: Partial<HomeBanner>) {
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View style={[styles.texts, { minHeight }]}>
      <View onLayout={({ nativeEvent }) => setMinHeight(Math.max(minHeight, nativeEvent.layout.height))}>
        <JovText {...hiddenFromReadersProps} style={styles.title}>
          {title}
        </JovText>
        <JovText style={styles.description}>{desc}</JovText>
      </View>
    </View>
  );
}

function Banners({ componentId }: Props) {
  const dispatch = useDispatch();
  const { top, bottom } = useSafeAreaInsets();
  /** Read only once, since the next home screen may load other banners while this card is still open. */
  const [banners] = useState(() => getHomeBanners(store.getState()));
  const [index, setIndex] = useState(0);
  const banner: Partial<HomeBanner> = banners[index] ?? {};
  const screenPath = ScreenIdStack.getCurrentScreenId();
  const width = windowSize().width - 2 * MARGIN;
  const { isStill, isExplored, region } = useMotionPause();
  const pager = useRef<LoopingPagerHandle>(null);

  const display = useEffectEvent(() => report("display", banner, screenPath));
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports each page that is shown
  useEffect(() => display(), [index]);

  const close = () => {
    report("close", banner, screenPath);
    closeBanner(componentId);
  };
  const latestClose = useEffectEvent(close);
  useEffect(() => {
    actionRegistry.register(null, "closeBackdropHandler", () => latestClose());
  }, []);
  useBackKey(close);

  const openLink = () => {
    const { deeplink, ctaButtonText = "" } = banner;
    if (deeplink) dispatch(deepLinkToDeepLink(frontScreenId(), deeplink, "app"));
    dismissCustomOverlay(componentId);
    report("click", banner, screenPath);
    trackClickCtaButton(ctaButtonText);
  };

  return (
    <View style={styles.screen}>
      <PopUpBackdrop isHiddenFromReaders onPress={close} />
      <View pointerEvents="box-none" style={[styles.middle, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}>
        <DialogView {...region} aria-label={banner.title} style={styles.card}>
          <ScrollView style={styles.scroll}>
            <LoopingPager
              ref={pager}
              width={width}
              dwell={isStill ? undefined : DWELL_MS}
              onTurn={setIndex}
              style={{ height: width * PICTURE_RATIO }}
            >
              {banners.map((each) => (
                <BannerPicture key={`${each.imgUrl} ${each.title}`} {...each} />
              ))}
            </LoopingPager>
            {banners.length > 1 && (
              <View style={styles.dots}>
                <CarouselIndicator horizontal total={banners.length} currentIndex={index} />
                {isExplored && (
                  <NextPageButton
                    titles={banners.map(({ title = "" }) => title)}
                    index={index}
                    onPress={() => pager.current?.next()}
                    style={styles.next}
                  />
                )}
              </View>
            )}
            <Texts {...banner} />
            <JovTouchableOpacity
              gaEnabled
              gaText={banner.discountText1 || "Click overlay"}
              onPress={openLink}
              style={styles.button}
            >
              <JovText style={styles.buttonText}>{banner.ctaButtonText}</JovText>
            </JovTouchableOpacity>
          </ScrollView>
          <JovTouchableOpacity aria-label={t("UI_SPOKEN_CLOSE")} onPress={close} hitSlop={8} style={styles.close}>
            <VimoIcon iconKey="functional/close" width={20} height={20} />
          </JovTouchableOpacity>
        </DialogView>
      </View>
    </View>
  );
}

/** Editors write the banners. If one can't be rendered, the card closes, so that the next pop-ups can show. */
export const HomeOverlayBanner = ({ componentId }: Props) => (
  <ErrorBoundary name="The home banner" onFailure={() => closeBanner(componentId)}>
    <Banners componentId={componentId} />
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, justifyContent: "center", marginHorizontal: MARGIN },
  card: { flexShrink: 1, borderRadius: 16, backgroundColor: "$white" },
  scroll: { flexGrow: 0, borderRadius: 16, overflow: "hidden" },
  dots: { marginTop: 16 },
  next: { top: -12, right: 24 },
  texts: { marginTop: 16, marginHorizontal: 24 },
  title: { fontSize: 20, lineHeight: 26, fontWeight: "600", color: "$textColor", textAlign: "center" },
  description: { marginTop: 8, fontSize: 16, lineHeight: 22, color: "$textColor", textAlign: "center" },
  button: {
    alignSelf: "center",
    minWidth: 200,
    minHeight: 44,
    justifyContent: "center",
    marginTop: 20,
    marginBottom: 24,
    marginHorizontal: 24,
    paddingVertical: 10,
    paddingHorizontal: 28,
    borderRadius: 22,
    backgroundColor: "$vimoAppColor",
  },
  buttonText: { fontWeight: "600", color: "$white", textAlign: "center" },
  close: {
    position: "absolute",
    top: -14,
    left: -6,
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: "$white",
    boxShadow: "0 1px 6px rgba(0, 0, 0, 0.35)",
  },
});
