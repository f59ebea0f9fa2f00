// Pictures that fill their parent, one per page. The parent stores the index.
import { memo, type ReactNode, useEffect, useRef, useState } from "react";
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { SnapList, type SnapListHandle } from "@/platform/input/SnapList";
import { CarouselIndicator, type CarouselIndicatorProps } from "./CarouselIndicator";
import { DEFAULT_DWELL_TIME, useAutoplay } from "./inner/autoplay";
import { ImageViewWithLoading } from "./inner/ImageViewWithLoading";

export interface BannerItem {
  /** Empty while the banners load. */
  id: string;
  imageSrc?: string;
  /** How long the picture is shown, in ms. */
  duration?: number;
}

export interface ImageBannerProps {
  banners?: readonly BannerItem[];
  currentIndex: number;
  setCurrentIndex: (index: number) => void;
  horizontal?: boolean;
  autoplay?: boolean;
  showIndicators?: boolean;
  /** Shows `errorView` instead of the pictures. */
  isError?: boolean;
  errorView?: ReactNode;
  /** Called with the `imageSrc` of each picture when it has loaded. */
  onDraw?: (imageSrc: string) => void;
  /** "light" is for dark pictures. */
  theme?: CarouselIndicatorProps["theme"];
  style?: StyleProp<ViewStyle>;
}

const placeholder: BannerItem = { id: "dummy-banner" };
const isPlaceholder = ({ id }: BannerItem) => !id || id === placeholder.id;

/** How long to wait before the first scroll, in ms. The list can't scroll before its first pages have a layout. */
const LAYOUT_TIME = 500;

export const ImageBanner = memo(function ImageBanner(props: ImageBannerProps) {
  const { banners = [placeholder], currentIndex, setCurrentIndex, horizontal = true, autoplay = false } = props;
  const { showIndicators = true, isError = false, errorView, onDraw, theme, style } = props;
  const list = useRef<SnapListHandle>(null);
  /** The page that the list shows, or to which it's scrolling. */
  const shownIndex = useRef(0);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [isReady, setReady] = useState(false);
  const hasBanners = banners.length > 1 || banners.some((banner) => !isPlaceholder(banner));
  const pitch = horizontal ? size.width : size.height;

  useEffect(() => {
    if (!hasBanners) return;
    const timer = setTimeout(() => setReady(true), LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [hasBanners]);

  useEffect(() => {
    // After an error, a new list begins with the first page.
    if (isError) shownIndex.current = 0;
    if (isError || !isReady || shownIndex.current === currentIndex) return;
    shownIndex.current = currentIndex;
    list.current?.scrollTo(currentIndex);
  }, [isError, isReady, currentIndex]);

  const { region } = useAutoplay({
    isOn: autoplay && hasBanners,
    item: `${currentIndex} ${banners.map(({ id }) => id).join()}`,
    dwell: banners[currentIndex]?.duration || DEFAULT_DWELL_TIME,
    turn: () => setCurrentIndex((currentIndex + 1) % banners.length),
  });

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: layout.width, height: layout.height });

  return (
    <View {...region} style={[styles.banner, style]} onLayout={measure}>
      {isError ? (
        errorView
      ) : (
        <SnapList
          ref={list}
          pitch={pitch}
          horizontal={horizontal}
          isPaged
          onRest={(index) => {
            shownIndex.current = index;
            setCurrentIndex(index);
          }}
          style={styles.pages}
        >
          {banners.map(({ id, imageSrc }, index) => (
            <ImageViewWithLoading key={id || index} {...{ imageSrc, onDraw }} bannerHeight={size.height} />
          ))}
        </SnapList>
      )}
      {showIndicators && hasBanners && (
        <CarouselIndicator total={banners.length} currentIndex={currentIndex} theme={theme} style={styles.dots} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  banner: { width: "100%", alignItems: "center", justifyContent: "center" },
  pages: { width: "100%" },
  dots: { position: "absolute", top: "50%", right: 8 },
});
