// A strip of tabs. The screen keeps which one is active.
import { useRef } from "react";
import { type ColorValue, ScrollView, StyleSheet, View } from "react-native";
import { useMouseDrag } from "@/platform/input/useMouseDrag";
import { gridConfig } from "./inner/grid";
import { Row } from "./Row";
import { Tab, type TabProps } from "./Tab";
import { VimoTheme } from "./VimoTheme";

interface TabEntry {
  key: string;
  label: string;
}

interface TabsProps {
  tabs: readonly TabEntry[];
  varient?: TabProps["varient"];
  /** The key of the active tab, the first one when it's empty. */
  value?: string;
  onChange?: (key: string, index: number) => void;
  /** The tabs share the width. */
  disableScroll?: boolean;
  /** Of the active tab. */
  color?: ColorValue;
  /** A line under the strip. */
  divider?: boolean;
}

export function Tabs(props: TabsProps) {
  const { tabs, varient, value, onChange, disableScroll = false, color, divider = false } = props;
  const strip = useRef<ScrollView>(null);
  useMouseDrag(strip);
  return (
    <Row sm={{ clearGutters: true }}>
      {divider && <View style={styles.divider} />}
      <ScrollView
        ref={strip}
        horizontal
        scrollEnabled={!disableScroll}
        showsHorizontalScrollIndicator={false}
        role="tablist"
        style={styles.strip}
        contentContainerStyle={[styles.tabs, disableScroll && styles.shared]}
      >
        {tabs.map(({ key, label }, index) => (
          <Tab
            key={key}
            varient={varient}
            title={label}
            index={index}
            color={color}
            isActive={value ? value === key : index === 0}
            style={!disableScroll && styles.asWideAsItsLabel}
            onPress={() => onChange?.(key, index)}
            // A new function at each draw, with which the active tab asks again to be in view.
            onScrollTo={(x) => strip.current?.scrollTo({ x: x - gridConfig.sm.margins, animated: true })}
          />
        ))}
      </ScrollView>
    </Row>
  );
}

const styles = StyleSheet.create({
  divider: {
    position: "absolute",
    bottom: 0,
    width: "100%",
    height: 1,
    backgroundColor: VimoTheme.Palette.grey[300],
  },
  strip: { width: "100%" },
  tabs: { paddingHorizontal: gridConfig.sm.margins },
  shared: { flexGrow: 1, justifyContent: "space-between" },
  asWideAsItsLabel: { flexGrow: 0, flexShrink: 0, flexBasis: "auto" },
});
