import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** A placeholder for a section's title. */
export const LoadingHeadingPlaceholder = () => <View style={styles.heading} />;

const styles = StyleSheet.create({
  heading: { width: 200, height: 20, marginLeft: 32, borderRadius: 30, backgroundColor: "#e5e5e5" },
});
