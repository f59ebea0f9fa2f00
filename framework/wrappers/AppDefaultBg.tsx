// The app's background, behind the splash and over hidden screens.
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { Image } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Background {
  /** The shown background only changes if its id does. */
  id: number;
  /** The address of a picture. The default background is a gradient. */
  src?: string;
}

const defaultBackground: Background = { id: 0 };

export function AppDefaultBg({ initBackground = defaultBackground }: { initBackground?: Background }) {
  const [background, setBackground] = useState(initBackground);
  if (initBackground.id !== background.id) setBackground(initBackground);

  if (background.src) return <Image source={{ uri: background.src }} style={styles.fill} />;
  return <LinearGradient colors={["#00008f", "#494df4"]} style={styles.fill} />;
}

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
