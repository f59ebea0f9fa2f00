// A picture or a video of a service. The caption covers its lower edge until the video starts.
import { Image, View } from "react-native";
import { t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { Video } from "@/platform/media/Video";
import type { PrivilegesBanner } from "@/src/shared/offers/privilegesTypes";
import { YoutubePlayerComponent } from "@/src/shared/offers/YoutubePlayerComponent";
import { postponeLock } from "@/src/utils/postponeLock";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { privilegesImageMap } from "../../privilegesImageMap";

export const BANNER_HEIGHT = 200;

interface Props {
  banner: PrivilegesBanner;
  language: string;
  width: number;
  /** Videos are only rendered while they are in view. */
  isInView: boolean;
  isCaptionHidden: boolean;
  onVideoStart(): void;
}

function Film({ banner, width, isInView, onVideoStart }: Props) {
  const { videoUrl, videoThumbnailMobile, youtubeId } = banner;
  if (!isInView) {
    return videoThumbnailMobile ? <Image source={{ uri: videoThumbnailMobile }} style={styles.whole} /> : null;
  }
  if (!videoUrl) {
    return <YoutubePlayerComponent videoId={youtubeId} width={width} height={BANNER_HEIGHT} onStart={onVideoStart} />;
  }
  return (
    <Video
      url={videoUrl}
      poster={videoThumbnailMobile}
      style={styles.whole}
      texts={{
        play: t("UI_MY_PRIVILEGES_VIDEO_PLAY"),
        pause: t("UI_MY_PRIVILEGES_VIDEO_PAUSE"),
        fullScreen: t("UI_MY_PRIVILEGES_VIDEO_FULL_SCREEN"),
      }}
      onStart={onVideoStart}
      onWatch={() => postponeLock("watching")}
    />
  );
}

export function Banner(props: Props) {
  const { banner, language, isCaptionHidden } = props;
  const isFilm = Boolean(banner.videoUrl || banner.youtubeId);
  const picture = isFilm ? undefined : privilegesImageMap.get(banner.src ?? "");
  return (
    <View style={[styles.whole, isFilm && styles.film]}>
      {isFilm ? <Film {...props} /> : null}
      {picture ? <Image source={picture} style={styles.whole} resizeMode="cover" /> : null}
      {(isFilm || banner.caption) && !isCaptionHidden ? (
        <View style={styles.caption} pointerEvents="none">
          <JovText style={styles.captionText}>{resolveMultiLangStringByLang(banner.caption, language)}</JovText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { width: "100%", height: BANNER_HEIGHT },
  film: { backgroundColor: "#000000" },
  caption: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    padding: 12,
    backgroundColor: "rgba(255, 255, 255, 0.8)",
  },
  captionText: { fontSize: 14, lineHeight: 20, fontWeight: "600", color: "#333333" },
});
