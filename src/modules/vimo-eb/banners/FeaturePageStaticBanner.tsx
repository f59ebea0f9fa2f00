import { useEffect } from "react";
import { Image, View } from "react-native";
import type { StaticBanner } from "@/src/shared/policies/group/types";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { reportBanner } from "./reportBanner";

const PAGE = "vimo-eb/makeNewClaim/confirmation";

/** A card below the message that a claim was sent. */
export function FeaturePageStaticBanner({ text = "", image, landingUrl = "", ctaButtonText = "" }: StaticBanner) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each card
  useEffect(() => reportBanner("display", text, PAGE), []);
  const open = () => {
    openIfPossible(landingUrl);
    reportBanner("click", text, PAGE);
  };
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Image source={{ uri: image }} style={styles.picture} accessible={false} />
        <JovText style={styles.text}>{text}</JovText>
      </View>
      <JovTouchableWithoutFeedback gaEnabled gaText={ctaButtonText} onPress={open}>
        <View role="button" style={styles.button}>
          <JovText style={styles.label}>{ctaButtonText}</JovText>
        </View>
      </JovTouchableWithoutFeedback>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: "100%",
    alignItems: "center",
    marginBottom: 32,
    padding: 16,
    backgroundColor: "$white",
    boxShadow: "0 0 8px rgba(0, 0, 0, 0.15)",
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", maxWidth: "100%" },
  picture: { width: 95, height: 84, marginRight: 16 },
  text: { flexShrink: 1, width: 216, color: "$textColor", fontSize: 16, fontWeight: "600", lineHeight: 22 },
  button: {
    width: 206,
    minHeight: 40,
    alignItems: "center",
    justifyContent: "center",
    marginTop: 16,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: "$vimoAppColor",
    borderRadius: 20,
  },
  label: { color: "$vimoAppColor", fontSize: 14, fontWeight: "600", textAlign: "center" },
});
