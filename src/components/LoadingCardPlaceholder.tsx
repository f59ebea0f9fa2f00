import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** A placeholder for a card with a picture and two lines. */
export const LoadingCardPlaceholder = () => (
  <View style={styles.card}>
    <View style={styles.picture} />
    <View style={styles.texts}>
      <View style={[styles.bar, { width: 96 }]} />
      <View style={[styles.bar, { width: 311 }]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 16,
    marginHorizontal: 16,
    marginBottom: 8,
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: "$white",
    boxShadow: "2px 2px 3px rgba(0, 0, 0, 0.15)",
  },
  picture: { height: 111, backgroundColor: "#e5e5e5" },
  texts: { gap: 8, padding: 16 },
  bar: { height: 16, maxWidth: "100%", borderRadius: 8, backgroundColor: "#e5e5e5" },
});
