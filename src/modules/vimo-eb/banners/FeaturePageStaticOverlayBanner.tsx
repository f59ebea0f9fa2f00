import { useEffect, useState } from "react";
import { Animated, Image, type ImageSourcePropType, View } from "react-native";
import { DialogView, hiddenFromReadersProps } from "@/platform/accessibility/DialogView";
import { canUseNativeDriver } from "@/platform/device/os";
import type { ClaimHistoryBanner } from "@/src/shared/policies/group/types";
import { hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "@/framework/spokenTexts";

interface Props extends Omit<ClaimHistoryBanner, "landingUrl"> {
  closeBackdropHandler(): void;
  bannerClickHandler(): void;
}

const cross: ImageSourcePropType = require("@/src/utils/assets/images/icon-16-px-functional-cross-blue.png");

/** The picture extends above the panel's upper edge by this height. */
const OVERHANG = 40;
/** Used until `onLayout` has measured the panel. */
const INITIAL_HEIGHT = 1000;
const SLIDE_MS = 800;

/** A panel with a banner, which slides up from the lower edge of the screen. */
export function FeaturePageStaticOverlayBanner(props: Props) {
  const { title, content, icon, ctaButtonText = "", closeBackdropHandler, bannerClickHandler } = props;
  /** 1 while the panel is below the screen, 0 when it's fully shown. */
  const [offset] = useState(() => new Animated.Value(1));
  const [height, setHeight] = useState(INITIAL_HEIGHT);
  useEffect(() => {
    Animated.timing(offset, { toValue: 0, duration: SLIDE_MS, useNativeDriver: canUseNativeDriver() }).start();
  }, [offset]);

  const translateY = offset.interpolate({ inputRange: [0, 1], outputRange: [0, height + OVERHANG] });
  return (
    <DialogView aria-label={title}>
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.panel, { transform: [{ translateY }] }]}
      >
        {icon && <Image source={{ uri: icon }} style={styles.picture} accessible={false} />}
        <JovText {...hiddenFromReadersProps} style={styles.title}>
          {title}
        </JovText>
        <JovText style={styles.content}>{content}</JovText>
        <JovTouchableWithoutFeedback gaEnabled gaText={ctaButtonText} onPress={bannerClickHandler}>
          <View role="button" style={styles.button}>
            <JovText style={styles.label}>{ctaButtonText}</JovText>
          </View>
        </JovTouchableWithoutFeedback>
        <JovTouchableWithoutFeedback gaEnabled gaText="Close" onPress={closeBackdropHandler} hitSlop={14}>
          <View role="button" aria-label={hostFunctions.t("UI_SPOKEN_CLOSE")} style={styles.close}>
            <Image source={cross} style={styles.cross} accessible={false} />
          </View>
        </JovTouchableWithoutFeedback>
      </Animated.View>
    </DialogView>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: "100%",
    minHeight: 266,
    alignItems: "center",
    paddingTop: 59,
    paddingHorizontal: 16,
    paddingBottom: 40,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: "$white",
    boxShadow: "0 -2px 8px rgba(0, 0, 0, 0.2)",
  },
  picture: { position: "absolute", top: -OVERHANG, alignSelf: "center", width: 89, height: 79 },
  title: { color: "$textColor", fontSize: 20, lineHeight: 26, fontWeight: "600", textAlign: "center" },
  content: { flexGrow: 1, marginVertical: 12, color: "$textColor", fontSize: 14, lineHeight: 20, textAlign: "center" },
  button: {
    width: "55%",
    minHeight: 40,
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: "#494df4",
  },
  label: { color: "$white", fontSize: 14, fontWeight: "600", textAlign: "center" },
  close: { position: "absolute", top: 16, right: 16 },
  cross: { width: 16, height: 16 },
});
