// The app's own background: behind the splash, and over screens that hide themselves.
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { Image } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Background {
  /** Tells one background from another. */
  id: number;
  /** A picture's address. Without one the background is drawn. */
  src?: string;
}

const drawn: Background = { id: 0 };

export function AppDefaultBg({ initBackground = drawn }: { initBackground?: Background }) {
  const [background, setBackground] = useState(initBackground);
  if (initBackground.id !== background.id) setBackground(initBackground);

  if (background.src) return <Image source={{ uri: background.src }} style={styles.fill} />;
  return <LinearGradient colors={["#00008f", "#494df4"]} style={styles.fill} />;
}

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
