/*
 * Joins a vertical, paged list of pictures with a logo, a language button and a text strip above
 * it. The parent owns the index and the language, and the texts, the link and the theme all follow
 * from the picture at that index. The theme then colours the logo, the language button and the
 * page indicator alike.
 */
import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useMotionPause } from "@/platform/accessibility/useMotionPause";
import { BannerOverlay } from "./BannerOverlay";
import { type BannerItem, ImageBanner, type ImageBannerProps } from "./ImageBanner";
import { LanguageButton } from "./LanguageButton";
import { Logo } from "./Logo";
import { useBannerTheme } from "./useBannerTheme";

export interface PreLoginBannerItem extends BannerItem {
  title?: string;
  description?: string;
  deeplink?: string;
  /** "light" is for dark pictures. */
  theme?: "light" | "dark";
}

interface PreLoginBannerProps
  extends Pick<ImageBannerProps, "currentIndex" | "setCurrentIndex" | "autoplay" | "isError" | "errorView"> {
  banners: readonly PreLoginBannerItem[];
  language: string;
  /**
   * Receives the current `language`, not a new one, so choosing the next is up to the receiver.
   */
  setLanguage: (language: string) => void;
  /**
   * Called only if the current picture has a deeplink that isn't empty.
   */
  bannerOnPress: (deeplink: string) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The pictures of a page before the sign-in. The logo, the language button and a strip with the current picture's texts
 * lie over them.
 */
export const PreLoginBanner = memo(function PreLoginBanner(props: PreLoginBannerProps) {
  // `pager` holds what is left for `ImageBanner`: the index and its setter, `autoplay`, `isError`
  // and `errorView`.
  const { banners, language, setLanguage, bannerOnPress, style, ...pager } = props;
  // Undefined if the list is empty or the index is past its end. Then the strip gets no texts, and
  // `ImageBanner` gets no `banners` and falls back to its placeholder.
  const current = banners[pager.currentIndex];
  const { title, description, deeplink } = current ?? {};
  const { theme, onDraw } = useBannerTheme(current ?? {});
  // `region` has to be on the outermost view to include the logo, the button and the strip. While
  // `isStill` is true, autoplay is off.
  const { isStill, region } = useMotionPause();
  return (
    <View {...region} style={[styles.banner, style]}>
      <View style={styles.top}>
        <Logo type={theme} />
        <LanguageButton currentLanguage={language} theme={theme} onPress={() => setLanguage(language)} />
      </View>
      <ImageBanner
        {...pager}
        autoplay={pager.autoplay && !isStill}
        horizontal={false}
        banners={current ? banners : undefined}
        theme={theme}
        onDraw={onDraw}
        style={StyleSheet.absoluteFill}
      />
      <BannerOverlay
        title={title}
        subtitle={description}
        onPress={() => deeplink && bannerOnPress(deeplink)}
        style={styles.strip}
      />
    </View>
  );
});

/**
 * The pictures fill the banner absolutely and come after the top row, so without its `zIndex` they
 * would cover the logo and the language button.
 */
const styles = StyleSheet.create({
  banner: { width: "100%", height: 485 },
  top: {
    position: "absolute",
    top: 0,
    left: 0,
    zIndex: 50,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    width: "100%",
    padding: 20,
  },
  strip: { position: "absolute", bottom: 0, left: 0, zIndex: 50 },
});
