import { View } from "react-native";
import type { HomeBanner } from "@/src/shared/customer/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";

function Discount({ discountText1, discountText2, discountText3 }: HomeBanner) {
  return (
    <View accessible style={styles.bubble}>
      {discountText1 ? <JovText style={styles.small}>{discountText1}</JovText> : null}
      {discountText2 ? <JovText style={styles.large}>{discountText2}</JovText> : null}
      {discountText3 ? <JovText style={styles.small}>{discountText3}</JovText> : null}
    </View>
  );
}

export const BannerPicture = (banner: HomeBanner) => (
  <View style={styles.page}>
    <CacheImage uri={banner.imgUrl} resizeMode="cover" style={styles.page} accessible={false} />
    {banner.bubbleSwitch ? <Discount {...banner} /> : null}
  </View>
);

const styles = StyleSheet.create({
  page: { width: "100%", height: "100%" },
  bubble: {
    position: "absolute",
    top: 12,
    right: 12,
    width: 92,
    height: 92,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 46,
    backgroundColor: "$vimoAppColor",
  },
  small: { fontSize: 12, lineHeight: 15, color: "$white" },
  large: { fontSize: 24, lineHeight: 28, fontWeight: "600", color: "$white" },
});
