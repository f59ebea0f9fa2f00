/*
 * Calls `onUse` for presses, keys and clicks inside its view. The listeners are attached once, and
 * `notice` lets them call the newest `onUse`.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { listenTo } from "../listenTo";
import { elementOf } from "./mouseDrag";

interface Props {
  onUse(): void;
  children: ReactNode;
}

/** Listens to clicks, too, because screen readers send nothing else. */
export function UserActivityView({ onUse, children }: Props) {
  const view = useRef<View>(null);
  const notice = useEffectEvent(onUse);
  useEffect(() => {
    const element = elementOf(view);
    const use = () => notice();
    // Capturing runs before the children's own handlers, so a child that stops an event can't hide
    // it.
    return element ? listenTo(element, { pointerdown: use, keydown: use, click: use }, { capture: true }) : undefined;
  }, []);
  return (
    <View ref={view} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
