// A row of tabs that can scroll. The parent stores which tab is active.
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
  /** The key of the active tab. If it's empty, the first tab is active. */
  value?: string;
  onChange?: (key: string, index: number) => void;
  /** Divides the width among the tabs instead of scrolling. */
  disableScroll?: boolean;
  /** The colour of the active tab. */
  color?: ColorValue;
  /** Draws a line under the tabs. */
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
            // A new function at each render, on purpose: the active tab then calls it again, which scrolls the tab into
            // view.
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
