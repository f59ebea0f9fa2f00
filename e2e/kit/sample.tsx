// Helpers for the files in `samples/`.
import type { ReactNode } from "react";
import { View } from "react-native";
import { language } from "./address";
import { logPress } from "./presses";

/** The variants of each component, by name. */
export type Samples = Record<string, Record<string, () => ReactNode>>;

/** Returns the text in the page's language. */
export const text = (english: string, chinese: string): string => (language === "zh" ? chinese : english);

/** Returns a handler that shows the press at the foot of the page. */
export const pressLogger = (what: string) => () => logPress(`pressed ${what}`);

/** Lets a sample reach both edges of the screen. The others have a margin of 16. */
export const FullWidth = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -16 }}>{children}</View>
);

/** A dark background for white components. */
export const Dark = ({ children }: { children: ReactNode }) => (
  <View style={{ backgroundColor: "#00004d", padding: 16 }}>{children}</View>
);

/** A box with a fixed height, for components that fill their parent. */
export const Screen = ({ height, children }: { height: number; children: ReactNode }) => (
  <View style={{ height, marginHorizontal: -16, borderWidth: 1, borderColor: "#cccccc" }}>{children}</View>
);
