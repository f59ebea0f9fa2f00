import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** A placeholder for an icon with a caption of two lines. */
export function LoadingFeaturesIconPlaceholder() {
  return (
    <View style={styles.iconContainer}>
      <View style={styles.featureIcon} />
      <View style={styles.featureNameLineOne} />
      <View style={styles.featureNameLineTwo} />
    </View>
  );
}

const styles = StyleSheet.create({
  $grey: "#e5e5e5",
  iconContainer: { alignItems: "center" },
  featureIcon: { width: 60, height: 60, borderRadius: 30, backgroundColor: "$grey" },
  featureNameLineOne: { width: 64, height: 8, marginTop: 14, borderRadius: 30, backgroundColor: "$grey" },
  featureNameLineTwo: { width: 64, height: 8, marginTop: 10, borderRadius: 30, backgroundColor: "$grey" },
});
