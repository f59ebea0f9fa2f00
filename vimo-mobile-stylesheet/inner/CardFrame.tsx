// The frame of the content cards: a white panel with a soft shadow, which is a single button.
import type { ReactNode } from "react";
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { JovTouchableOpacity } from "../app/jovTouchables";
import { VimoShadow } from "../VimoShadow";
import { VimoTheme } from "../VimoTheme";
import { maxCardWidth } from "./maxCardWidth";

interface CardFrameProps {
  testID: string;
  radius: number;
  onPress?: (event: GestureResponderEvent) => void;
  /** Ignores a second press within a second. */
  isGuarded?: boolean;
  /** The card contains only grey bars, so screen readers skip it. */
  isLoading?: boolean;
  /** For the card's size and margins. */
  style?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function CardFrame(props: CardFrameProps) {
  const { testID, radius, onPress, isGuarded, isLoading, style, bodyStyle, children } = props;
  return (
    <JovTouchableOpacity
      testID={testID}
      onPress={onPress}
      debounceDisabled={!isGuarded}
      aria-hidden={isLoading}
      focusable={!isLoading}
      style={[style, { maxWidth: maxCardWidth() }]}
    >
      <VimoShadow style={{ borderRadius: radius }}>
        <View style={[styles.body, { borderRadius: radius }, bodyStyle]}>{children}</View>
      </VimoShadow>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({ body: { backgroundColor: VimoTheme.color.white } });
