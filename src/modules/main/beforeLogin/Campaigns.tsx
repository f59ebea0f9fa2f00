// The upper part of the before-login screen: changing pictures, the text and button of the current one, and the header.
import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useMemo, useState } from "react";
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { emptyList } from "@/framework/empty";
import { setInitialPreloginBannerUid } from "@/framework/system/systemActions";
import { getInitialPreloginBannerUid } from "@/framework/system/systemSelectors";
import { useMotionPause } from "@/platform/accessibility/useMotionPause";
import { getOfferBanners } from "@/platform/vendors/content";
import { APIErrorView } from "@/src/components/APIErrorView";
import { NextPageButton } from "@/src/components/NextPageButton";
import { withGaClickBanner } from "@/src/shared/analytics/actions/withGaClickBanner";
import { getPersistCmsProfile } from "@/src/shared/identity/selectors";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { BannerOverlay } from "@/vimo-mobile-stylesheet/BannerOverlay";
import { ImageBanner } from "@/vimo-mobile-stylesheet/ImageBanner";
import { useBannerTheme } from "@/vimo-mobile-stylesheet/useBannerTheme";
import { noBanner, toBanner, UNKNOWN_CUSTOMER_TAGS } from "./content";
import { Dots } from "./Dots";
import { Header } from "./Header";

/** The background of the texts. Keeps them readable on pictures of any colour. */
const BACKGROUND = "#1a1a62";

interface CampaignsProps {
  componentId: string;
  language: string;
  autoplay: boolean;
  onFollow(deeplink: string): void;
  /** How far the lower part of the screen overlaps this one, in points. */
  overlap: number;
}

function useBanners(lang: string, tags: readonly string[]) {
  const query = { lang, platform: "APP", tags, preloginOnly: "PRELOGIN_ONLY", myPrivilegesTab: "", limit: 5 } as const;
  const { data, isError, refetch } = getOfferBanners(query).useHook();
  const banners = useMemo(() => data?.map(toBanner) ?? emptyList, [data]);
  return { banners, isError, refetch };
}

export function Campaigns({ componentId, language, autoplay, onFollow, overlap }: CampaignsProps) {
  const dispatch = useDispatch();
  const cmsProfile = useSelector(getPersistCmsProfile) ?? UNKNOWN_CUSTOMER_TAGS;
  const wantedUid = useSelector(getInitialPreloginBannerUid);
  const { banners, isError, refetch } = useBanners(language, cmsProfile);
  const [index, setIndex] = useState(0);
  const banner = banners[index] ?? noBanner;
  const { title, description, deeplink } = banner;
  const { theme, onDraw } = useBannerTheme(banner);
  useStatusBar(componentId, theme);
  const { isStill, isExplored, region } = useMotionPause();

  // A link may have named the banner to show first.
  useEffect(() => {
    if (banners.length === 0 || !wantedUid) return;
    const wanted = banners.findIndex(({ uid }) => uid === wantedUid);
    if (wanted >= 0) setIndex(wanted);
    dispatch(setInitialPreloginBannerUid(undefined));
  }, [banners, wantedUid, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: report each shown banner once
  useEffect(() => withGaClickBanner({ title, cmsProfile, action: "display" }), [banner]);

  const follow = () => withGaClickBanner({ title, cmsProfile, action: "click", onPress: () => onFollow(deeplink) });
  return (
    // The pictures themselves can't be pressed. The button below them opens the campaign.
    <View {...region} style={[styles.area, { marginBottom: -overlap }]}>
      <ImageBanner
        banners={banners}
        currentIndex={index}
        setCurrentIndex={setIndex}
        horizontal={false}
        autoplay={autoplay && !isStill}
        showIndicators={false}
        onDraw={onDraw}
        style={StyleSheet.absoluteFill}
      />
      <Header componentId={componentId} theme={theme} language={language} />
      {isError ? (
        <APIErrorView onPress={refetch} />
      ) : (
        <Dots total={banners.length} currentIndex={index} theme={theme} />
      )}
      <View>
        <LinearGradient colors={["#1a1a6200", BACKGROUND]} style={styles.fade} />
        {isExplored && (
          <NextPageButton
            isVertical
            titles={banners.map((each) => each.title)}
            index={index}
            onPress={setIndex}
            style={styles.next}
          />
        )}
        <BannerOverlay
          title={title}
          subtitle={description}
          onPress={follow}
          style={{ paddingBottom: overlap + 16, backgroundColor: BACKGROUND }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Don't use `flex: 1`: the area could shrink below the height of the header and the texts.
  area: { flexGrow: 1 },
  next: { right: 8, bottom: "100%", marginBottom: 12 },
  fade: { position: "absolute", right: 0, bottom: "100%", left: 0, height: 16, pointerEvents: "none" },
});
