import { Image, View } from "react-native";
import { useSafeAreaFrame } from "react-native-safe-area-context";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import type { IntroSection } from "@/src/shared/tracker/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { trackerAssetsMapping } from "../trackerAssetsMapping";

/** A page of an introduction. */
export function ImageTitleContent({ image, beforeTitle, title, subtitle, content }: IntroSection) {
  const language = useSelector(getLanguage);
  const { height } = useSafeAreaFrame();
  return (
    <View style={styles.section}>
      {image ? (
        <View style={[styles.frame, { width: Math.min(375, height * 0.4) }]}>
          <Image source={trackerAssetsMapping.get(image)} resizeMode="contain" style={styles.picture} />
        </View>
      ) : null}
      {beforeTitle && <JovText style={styles.line}>{beforeTitle[language]}</JovText>}
      {title && (
        <JovText role="heading" style={styles.title}>
          {title[language]}
        </JovText>
      )}
      {subtitle && <JovText style={styles.line}>{subtitle[language]}</JovText>}
      {content && <JovText style={styles.content}>{content[language]}</JovText>}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: "center", paddingHorizontal: 24 },
  // The component also limits the width by the screen's height, to leave room for the text on small phones.
  frame: { maxWidth: "100%", aspectRatio: 375 / 280, marginBottom: 8 },
  picture: { width: "100%", height: "100%", borderRadius: 16 },
  line: { color: "$textColor", fontSize: 20, lineHeight: 28, textAlign: "center" },
  title: { color: "$vimoAppColor", fontSize: 28, fontWeight: "600", lineHeight: 36, textAlign: "center" },
  content: { marginTop: 16, color: "#666666", fontSize: 16, lineHeight: 24, textAlign: "center" },
});
