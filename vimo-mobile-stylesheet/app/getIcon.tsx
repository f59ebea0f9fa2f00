// The icons of the top bar. Each one is a component with its props, from the icon set of the system.
import type { ComponentType } from "react";
import { View } from "react-native";
import { os } from "@/platform/device/os";
import { StyleSheet } from "./StyleSheet";

interface IconConfig {
  name: string;
  size: number;
  color: string;
}
export interface BarIcon {
  component: ComponentType<IconConfig>;
  config: IconConfig;
}

interface IconSource {
  /** One name for both icon sets, or a name for each. */
  name: string | { iosName: string; androidName: string };
  /** Replaces the icon set of a system. */
  component?: { iosComponent?: BarIcon["component"]; androidComponent?: BarIcon["component"] };
  size?: number;
  color?: string;
}

export function getIcon({ name, component, size, color = StyleSheet.value("$white") }: IconSource): BarIcon {
  if (os() === "android") {
    const config = {
      name: (typeof name === "string" ? name : name.androidName) || "close",
      size: size ?? StyleSheet.value("$fontSizeH2"),
      color,
    };
    return { component: component?.androidComponent ?? MaterialIcon, config };
  }
  const config = {
    name: typeof name === "string" ? `ios-${name}` : name.iosName,
    size: size ?? StyleSheet.value("$fontSizeH1"),
    color,
  };
  return { component: component?.iosComponent ?? Ionicon, config };
}

/** Returns an icon that a web page names. It comes from the same icon set on both systems. */
export function getMaterialIcon({ name = "close", size, color }: Partial<IconConfig>): BarIcon {
  const config = { name, size: size ?? StyleSheet.value("$fontSizeH2"), color: color ?? StyleSheet.value("$white") };
  return { component: MaterialIcon, config };
}

// Nearly all top bars only have a back arrow or a cross. These are drawn here, so that they appear at once. The others
// need their font, which loads when its first icon renders.

function Ionicon(config: IconConfig) {
  const Drawn = drawn.get(config.name);
  if (Drawn) return <Drawn {...config} />;
  const Font = require("@expo/vector-icons/Ionicons").default;
  return <Font {...config} name={config.name.replace(/^ios-/, "")} />;
}

function MaterialIcon(config: IconConfig) {
  const Drawn = drawn.get(config.name);
  if (Drawn) return <Drawn {...config} />;
  const Font = require("@expo/vector-icons/MaterialIcons").default;
  return <Font {...config} />;
}

function Back({ size, color }: IconConfig) {
  const corner = { width: size * 0.42, height: size * 0.42, borderColor: color, marginLeft: size * 0.2 };
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={[styles.corner, corner]} />
    </View>
  );
}

function Close({ size, color }: IconConfig) {
  const line = { width: size * 0.75, backgroundColor: color };
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={[styles.line, line, { transform: [{ rotate: "45deg" }] }]} />
      <View style={[styles.line, line, { transform: [{ rotate: "-45deg" }] }]} />
    </View>
  );
}

const drawn = new Map([
  ["chevron-back", Back],
  ["arrow-back-ios", Back],
  ["close", Close],
  ["ios-close", Close],
]);

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center" },
  corner: { borderLeftWidth: 2.5, borderBottomWidth: 2.5, transform: [{ rotate: "45deg" }] },
  line: { position: "absolute", height: 2.5, borderRadius: 1 },
});
