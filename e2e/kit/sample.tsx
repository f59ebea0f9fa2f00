// What the files in `samples/` are made of.
import type { ReactNode } from "react";
import { View } from "react-native";
import { language } from "./address";
import { note } from "./presses";

/** Each component with its looks, by what they show. */
export type Samples = Record<string, Record<string, () => ReactNode>>;

/** A real text, in the page's language. */
export const text = (english: string, chinese: string): string => (language === "zh" ? chinese : english);

/** A handler that shows the press at the foot of the page. */
export const pressed = (what: string) => () => note(`pressed ${what}`);

/** Samples stand 16 from the sides, as on a screen. This one goes from edge to edge. */
export const FullWidth = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -16 }}>{children}</View>
);

/** The dark ground of what is drawn in white. */
export const Dark = ({ children }: { children: ReactNode }) => (
  <View style={{ backgroundColor: "#00004d", padding: 16 }}>{children}</View>
);

/** A piece of screen, for what fills its parent. */
export const Screen = ({ height, children }: { height: number; children: ReactNode }) => (
  <View style={{ height, marginHorizontal: -16, borderWidth: 1, borderColor: "#cccccc" }}>{children}</View>
);
