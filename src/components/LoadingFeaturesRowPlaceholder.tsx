import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { LoadingFeaturesIconPlaceholder } from "./LoadingFeaturesIconPlaceholder";

/** A placeholder for a row of four features. */
export function LoadingFeaturesRowPlaceholder() {
  return (
    <View style={styles.featureRow}>
      {[0, 1, 2, 3].map((slot) => (
        <View key={slot} style={[styles.featureIcon, slot > 0 && styles.nonFirstIcon]}>
          <LoadingFeaturesIconPlaceholder />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  featureRow: { flexDirection: "row", justifyContent: "space-around" },
  featureIcon: { flex: 1 },
  nonFirstIcon: { marginLeft: 24 },
});
