import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";

const { support3, grey } = VimoTheme.Palette;

/** A gradient on which the white cards stand out. */
export const HomeBackground = () => (
  <LinearGradient
    colors={[support3[400], support3[200], support3[100], grey[100]]}
    locations={[0, 0.2, 0.5, 1]}
    style={StyleSheet.absoluteFill}
  />
);
