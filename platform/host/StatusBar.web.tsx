// For browsers: the system's status bar.
import { StyleSheet, Text, View } from "react-native";
import { os, statusBarHeight } from "../device/os";
import { useStatusBar } from "../device/statusBar.web";

/**
 * BARS and CHARGE are filled as a single path, which works because CHARGE starts with an absolute
 * move. BATTERY is separate, since it's an outline at half the opacity.
 */
const BARS = "M0 8h3v4H0zM4.5 5.5h3V12h-3zM9 3h3v9H9zM13.5 0h3v12h-3z";
const BATTERY = "M25 1h17a3 3 0 0 1 3 3v4a3 3 0 0 1-3 3H25a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3zM47 4.5v3";
const CHARGE = "M25 3h14a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H25a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1z";

/** `isDark` shows dark text, for white pages, even if the app has chosen light text. */
export function StatusBar({ isDark = false }) {
  const { visible, style } = useStatusBar();
  // This must stay below `useStatusBar`: React requires the same hooks in every render, also while
  // the bar is hidden.
  if (!visible) return null;
  // `isDark` wins over the app's choice. Without it, a style other than "dark" gives white.
  const colour = isDark || style === "dark" ? "#101124" : "#ffffff";
  // Touches pass through the bar to whatever lies below it. On iOS, the wider padding replaces the
  // default; elsewhere, the `false` in the list is ignored.
  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={[styles.bar, os() === "ios" && styles.ios, { height: statusBarHeight() }]}
    >
      <Text style={[styles.time, { color: colour }]}>9:41</Text>
      <svg width={48} height={12} viewBox="0 0 48 12" aria-hidden="true">
        <path d={BARS + CHARGE} fill={colour} />
        <path d={BATTERY} fill="none" stroke={colour} strokeOpacity={0.5} />
      </svg>
    </View>
  );
}

/**
 * The absolute position takes the bar out of the layout, so pages have to leave room for it
 * themselves, as `FullPage` does with its top padding.
 */
const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
  },
  ios: { paddingHorizontal: 28, paddingTop: 6 },
  time: { fontFamily: "SourceSansPro-SemiBold", fontSize: 15 },
});
