// Shows screens like a stack of cards: only the top one is visible.
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { escapeGestureProps } from "../input/back";
import { ignoreTouchesProps } from "../input/TapBlocker";
import { notifyScreenAppeared } from "./FocusRestorer";
import type { Options } from "./options";
import { Screen, ScreenStack } from "./screens";
import { useSlide } from "./slide";

export interface Card {
  key: string;
  content: ReactNode;
  options?: Options;
}

interface Props {
  cards: readonly Card[];
  /** The side from which a new card slides in. */
  from: "right" | "bottom";
}

export function CardStack({ cards, from }: Props) {
  const last = cards.length - 1;
  const isAnimated = ({ options }: Card) => options?.animations?.push?.enabled !== false;
  const { ref, hidesCovered } = useSlide(
    cards.map(({ key }) => key),
    from,
    cards.slice(last).every(isAnimated),
  );
  const animation = from === "bottom" ? "slide_from_bottom" : "default";
  return (
    <ScreenStack style={styles.fill}>
      {cards.map((card, index) => (
        <Screen
          key={card.key}
          enabled
          activityState={hidesCovered && index < last ? 0 : 2}
          gestureEnabled={false}
          screenOrientation={card.options?.layout?.orientation}
          stackAnimation={isAnimated(card) ? animation : "none"}
          style={StyleSheet.absoluteFill}
          onAppear={notifyScreenAppeared}
        >
          <View
            {...escapeGestureProps}
            {...(index < last && ignoreTouchesProps)}
            ref={index === last ? ref : undefined}
            style={[styles.fill, { backgroundColor: card.options?.layout?.componentBackgroundColor }]}
          >
            {card.content}
          </View>
        </Screen>
      ))}
    </ScreenStack>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
