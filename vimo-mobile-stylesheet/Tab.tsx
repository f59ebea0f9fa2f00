// A tab, underlined or as a pill. The active tab reports its position, so that `Tabs` can scroll to it.
import { memo, useEffect, useRef } from "react";
import { type ColorValue, type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { CappedText } from "./inner/CappedText";
import { styles as palette } from "./styles";
import { TouchableOpacity } from "./TouchableOpacity";
import { VimoButton } from "./VimoButton";
import { VimoSpace } from "./VimoSpace";
import { VimoTestId } from "./VimoTestId";
import { VimoTheme } from "./VimoTheme";

export interface TabProps {
  /**
   * Only "pill" selects the pill; a missing or unknown value gives the underlined form.
   */
  varient?: "underline" | "pill" | (string & {});
  title?: string;
  isActive?: boolean;
  /** The position among the tabs, from 0. */
  index?: number;
  /** The colour of the active tab's underline and label. Pills ignore it. */
  color?: ColorValue;
  onPress?: () => void;
  /**
   * Gets the tab's left edge within its parent, in points.
   */
  onScrollTo?: (x: number) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Both forms have to attach `onLayout` to their outermost element, or the tab never learns its
 * position.
 */
type FormProps = TabProps & { onLayout: (event: LayoutChangeEvent) => void };

export const Tab = memo(function Tab(props: TabProps) {
  const { isActive, onScrollTo } = props;
  // A ref, since a new position doesn't need a new render. It's undefined until the first layout.
  const x = useRef<number>(undefined);
  // Covers a tab that becomes active without a new layout. It also runs when `onScrollTo` is a new
  // function, so don't drop that dependency: `Tabs` relies on it.
  useEffect(() => {
    // Compared with undefined because 0 is a valid position, such as that of a first tab without
    // an offset.
    if (isActive && x.current !== undefined) onScrollTo?.(x.current);
  }, [isActive, onScrollTo]);
  // Inactive tabs store their position too, ready for the effect above. The active one reports at
  // once, which covers the first layout and later shifts, for example when a tab before it gets
  // wider.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    x.current = nativeEvent.layout.x;
    if (isActive) onScrollTo?.(x.current);
  };
  const Form = props.varient === "pill" ? Pill : Underlined;
  return <Form {...props} onLayout={onLayout} />;
});

function Underlined({ title, isActive, index, color, onPress, onLayout, style }: FormProps) {
  // The border is 3 points thick in both states and merely turns transparent, so the label doesn't
  // move when the tab is selected.
  const underline = isActive ? (color ?? VimoTheme.primary) : VimoTheme.transparent;
  return (
    <TouchableOpacity
      testID={`${VimoTestId.BUTTON_TAB}-${title}-${index}`}
      accessibilityRole="tab"
      aria-selected={isActive}
      onPress={onPress}
      onLayout={onLayout}
      style={[styles.tab, index !== 0 && VimoSpace.ml8, { borderBottomColor: underline }, style]}
    >
      <CappedText
        name="BodyTextL/short-paragraph-15em/Center/MineShaft"
        bold={isActive}
        fontColor={isActive ? color : VimoTheme.Palette.grey[400]}
        wrapperStyle={styles.label}
      >
        {title}
      </CappedText>
    </TouchableOpacity>
  );
}

/** Inactive pills are disabled buttons, which still take presses. */
function Pill({ title, isActive, onPress, onLayout, style }: FormProps) {
  // `style` comes first here, so the pill's own margin and inactive look override the caller's. In
  // `Underlined` it comes last and wins.
  return (
    <VimoButton
      label={title}
      accessibilityRole="tab"
      aria-selected={isActive}
      allowLowerCase
      size="small"
      type={isActive ? "default" : "outline"}
      disabled={!isActive}
      fontName={isActive ? "Title_L/LooseContent/Center/White" : "BodyTextL/short-paragraph-15em/Center/MineShaft"}
      fontColor={isActive ? undefined : palette.colors.mineShaft}
      onPress={onPress}
      onLayout={onLayout}
      style={[style, VimoSpace.mr8, !isActive && styles.inactivePill]}
    />
  );
}

/**
 * `flex: 1` divides the width equally among underlined tabs. While `Tabs` scrolls, it overrides
 * this through `style` so that each tab is as wide as its label.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, zIndex: 2, alignItems: "center", justifyContent: "center", borderBottomWidth: 3 },
  label: { paddingHorizontal: 8, paddingVertical: 12 },
  inactivePill: { backgroundColor: VimoTheme.color.white, borderWidth: 0.5 },
});
