// A carousel with pictures and videos of the service.
import { useState } from "react";
import { View } from "react-native";
import { windowSize } from "@/platform/device/os";
import { SnapList } from "@/platform/input/SnapList";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CarouselIndicator } from "@/vimo-mobile-stylesheet/CarouselIndicator";
import { getBanners, getBannerTitle } from "../../privilegesSelectors";
import { BANNER_HEIGHT, Banner } from "./Banner";
import { blockStyles, containerPadding } from "./blockStyles";
import type { DetailsPage } from "./page";
import { reportBanner } from "./reportBanner";

/**
 * Keeps two states: the index of the banner at rest, and the indexes of the videos that have
 * started. A banner is mounted if it is at most one step from the one at rest: with index 0 at
 * rest, 0 and 1 are mounted and 2 is an empty page. The states live here and not in Banner, so a
 * started video keeps its caption hidden after its Banner was unmounted and mounted again.
 */
export function Banners({ page }: { page: DetailsPage }) {
  const { source } = page;
  const [shown, setShown] = useState(0);
  const [hideVideoCaption, setHideVideoCaption] = useState<ReadonlySet<number>>(new Set());
  const title = getBannerTitle(source);
  const banners = getBanners(source);
  // Serves as pitch, list width and page width alike. They must stay equal, or the resting index
  // no longer matches the visible banner.
  const width = windowSize().width - 2 * containerPadding;

  // Copies the set, because React skips the update if it gets the same object back.
  const onBannerVideoStart = (index: number) => setHideVideoCaption((hidden) => new Set(hidden).add(index));
  // The list may come to rest where it was, for example after a short drag. Returning early then
  // keeps a swipe from being reported without a change of banner.
  const rest = (index: number) => {
    if (index === shown) return;
    setShown(index);
    reportBanner(page, "swipe", banners[index]);
  };
  // Must stay below the useState calls, since hooks have to run in the same order in every render.
  if (!title && banners.length === 0) return null;
  return (
    <View style={blockStyles.block}>
      {title ? <JovText style={styles.title}>{title}</JovText> : null}
      {banners.length > 0 ? (
        <>
          <SnapList horizontal isPaged pitch={width} onRest={rest} style={{ width }}>
            {banners.map((banner, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: banners have no names, and keep their order
              <View key={index} style={[styles.page, { width }]}>
                {Math.abs(index - shown) < 2 ? (
                  <Banner
                    banner={banner}
                    language={source.language}
                    width={width}
                    isInView={index === shown}
                    isCaptionHidden={hideVideoCaption.has(index)}
                    onVideoStart={() => onBannerVideoStart(index)}
                  />
                ) : null}
              </View>
            ))}
          </SnapList>
          <CarouselIndicator horizontal style={styles.dots} total={banners.length} currentIndex={shown} />
        </>
      ) : null}
    </View>
  );
}

/**
 * The fixed page height keeps the place of a banner that is not mounted.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 8, fontSize: 20, lineHeight: 26, color: "#333333" },
  page: { height: BANNER_HEIGHT, borderRadius: 8, overflow: "hidden" },
  dots: { alignSelf: "flex-start", marginTop: 12 },
});
