// The header of a page that explains something before the customer continues: Vimo, the title and a close button.
import { Image, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getAvators } from "@/framework/system/systemSelectors";
import { useScreenAnnouncement } from "@/platform/accessibility/useScreenAnnouncement";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { AssetPicture } from "./AssetPicture";

const background = require("@/src/utils/assets/images/navigation-bar.png");

/**
 * `||` rather than `??`, so an empty name falls back to the built-in picture too. The result may
 * be a key or a remote address, as `AssetPicture` takes both.
 */
const getAvatar = (state: RootState): string =>
  getAvators(state)?.discliamerIcon || "/assets/images/vimo-smile-glasses.png";

const Avatar = () => <AssetPicture name={useSelector(getAvatar)} style={styles.picture} />;

interface AvatarHeaderProps {
  title: string;
  /** The minimum height, in points. A long title makes the header taller. */
  height: number;
  /**
   * Also sent to analytics as the name of the button.
   */
  closeLabel: string;
  onClose(): void;
}

/**
 * `height` includes the safe area, because padding counts towards `minHeight`: with 180 and a top
 * inset of 50, 130 points remain for the content. The background comes first so that everything
 * else is painted over it, and its absolute position lets it stretch with the band without adding
 * to the height.
 */
export function AvatarHeader({ title, height, closeLabel, onClose }: AvatarHeaderProps) {
  const { top } = useSafeAreaInsets();
  useScreenAnnouncement(title);
  return (
    <View style={[styles.band, { minHeight: height, paddingTop: top }]}>
      <Image source={background} resizeMode="stretch" style={styles.ground} />
      <View aria-hidden style={styles.column}>
        <View style={styles.avatar}>
          <Avatar />
        </View>
      </View>
      <View style={styles.words}>
        <JovTouchableOpacity gaEnabled gaText={closeLabel} onPress={onClose} style={styles.close}>
          <JovText style={styles.closeLabel}>{closeLabel}</JovText>
        </JovTouchableOpacity>
        <View style={styles.titleArea}>
          <JovText role="heading" style={styles.title}>
            {title}
          </JovText>
        </View>
      </View>
    </View>
  );
}

/**
 * `picture` is sized in percent, so it depends on the box around it. The column's 120 points and
 * the ratio of 0.85 make `avatar` about 141 high. With the padding of 12, the band therefore takes
 * at least 153 points plus the top inset, even if `height` is less.
 */
const styles = StyleSheet.create({
  band: { flexDirection: "row", paddingLeft: 12 },
  ground: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
  column: { width: 120, justifyContent: "flex-end", paddingBottom: 12 },
  avatar: { aspectRatio: 0.85 },
  picture: { width: "100%", height: "100%" },
  words: { flex: 1, paddingHorizontal: 16, paddingBottom: 16 },
  close: { alignSelf: "flex-end", minHeight: 44, justifyContent: "center" },
  closeLabel: { color: "$white", lineHeight: 22 },
  titleArea: { flex: 1, justifyContent: "center" },
  title: { color: "$white", fontSize: "$fontSizeH3", fontWeight: "bold", lineHeight: 27, textAlign: "center" },
});
