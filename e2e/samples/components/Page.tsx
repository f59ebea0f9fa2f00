// Components of the sample screens: a page with a heading, and rows to press.
import { type ReactNode, useEffect } from "react";
import { ScrollView, View } from "react-native";
import { mergeOptions } from "@/framework/navigation/navigationService";
import type { TopBarOptions, TopBarProps } from "@/framework/wrappers/topBarOptions";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { type IconKey, VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";

/**
 * Screens pass the whole object to `useTopBar`, and `componentId` to the calls that push, pop or
 * dismiss.
 */
export interface ScreenProps extends TopBarProps {
  componentId: string;
}

/** Shows the screen's bar. Without this, the first screen of a tab has none. */
export function useTopBar(screen: ScreenProps, title: string, options?: TopBarOptions): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the bar changes with its title
  useEffect(() => {
    // The options come last, so a caller's `visible` or `title` would replace the ones here. They
    // are taken from the render in which the title last changed: a handler in them keeps the
    // values of that render, and must not depend on state that changes while the title stays the
    // same.
    mergeOptions(screen, { topBar: { visible: true, title: { text: title }, ...options } });
  }, [title]);
}

/**
 * No part is required: the policy screen passes just children, the chat just a heading and a text.
 */
interface PageProps {
  heading?: string;
  text?: string;
  children?: ReactNode;
}

/**
 * The outer style fills the screen with the background, while the padding belongs to the content
 * and scrolls with it. A missing heading or text leaves no gap, since its element isn't rendered.
 */
export function Page({ heading, text, children }: PageProps) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {heading && <JovText style={styles.heading}>{heading}</JovText>}
      {text && <JovText style={styles.text}>{text}</JovText>}
      {children}
    </ScrollView>
  );
}

/**
 * The title stands above the rounded box, not in it. The box clips its children, so the first and
 * last row need no rounded corners of their own.
 */
export function Rows({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      {title && <JovText style={styles.groupTitle}>{title}</JovText>}
      <View style={styles.rows}>{children}</View>
    </View>
  );
}

interface RowProps {
  icon: IconKey;
  label: string;
  detail?: string;
  onPress(): void;
}

/**
 * The accessibility label is the label alone, so tests and screen readers find a policy's row by
 * its name, without the number in `detail`. The words take the width that the two icons leave,
 * which keeps the arrow at the right edge.
 */
export function Row({ icon, label, detail, onPress }: RowProps) {
  return (
    <JovTouchableOpacity style={styles.row} onPress={onPress} accessibilityLabel={label}>
      <View style={styles.icon}>
        <VimoIcon iconKey={icon} width={20} height={20} color={StyleSheet.value("$vimoAppColor")} />
      </View>
      <View style={styles.words}>
        <JovText style={styles.label}>{label}</JovText>
        {detail && <JovText style={styles.detail}>{detail}</JovText>}
      </View>
      <VimoIcon iconKey="functional/arrow-right" width={16} height={16} color={StyleSheet.value("$warmGrey")} />
    </JovTouchableOpacity>
  );
}

/**
 * The label is also the React key, so two facts in one list must not share a label. A value too
 * long to fit beside its label wraps onto the next line.
 */
export function Facts({ facts }: { facts: [label: string, value: string][] }) {
  return (
    <Rows>
      {facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <JovText style={styles.factLabel}>{label}</JovText>
          <JovText style={styles.factValue}>{value}</JovText>
        </View>
      ))}
    </Rows>
  );
}

export function Button({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <JovTouchableOpacity style={styles.button} onPress={onPress}>
      <JovText style={styles.buttonLabel}>{label}</JovText>
    </JovTouchableOpacity>
  );
}

/**
 * Values that begin with "$" are variables of this StyleSheet, which React Native's own doesn't
 * know. The icons take a colour as a prop instead of a style, so `Row` asks `StyleSheet.value` for
 * it. Round shapes have a radius of half their height: 18 for the 36 of the icon, 24 for the 48 of
 * the button. Change both numbers together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#f5f6fb" },
  content: { padding: 20, paddingBottom: 40 },
  heading: { color: "$titleBarColor", fontSize: "$fontSizeH2", fontWeight: "600", lineHeight: 30 },
  text: { marginTop: 4, color: "#5b5f77", lineHeight: 22 },
  group: { marginTop: 24 },
  groupTitle: { marginBottom: 8, color: "$textColor", fontWeight: "600" },
  rows: { borderRadius: 12, overflow: "hidden", backgroundColor: "$white" },
  row: {
    minHeight: 60,
    paddingHorizontal: 14,
    paddingVertical: 10,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "$borderColor",
  },
  icon: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#ededfe",
  },
  words: { flex: 1, marginHorizontal: 12 },
  label: { color: "$textColor" },
  detail: { marginTop: 2, color: "#6f7389", fontSize: "$fontSizeBodyText1" },
  fact: { padding: 16, flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", gap: 8 },
  factLabel: { color: "#5b5f77" },
  factValue: { color: "$textColor", fontWeight: "600" },
  button: {
    marginTop: 16,
    minHeight: 48,
    paddingHorizontal: 24,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$vimoAppColor",
  },
  buttonLabel: { color: "$white", fontWeight: "600" },
});
