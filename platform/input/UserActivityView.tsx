// Reports each touch, click and input inside it.
import type { ReactNode } from "react";
import { type HostInstance, StyleSheet, View } from "react-native";
import { recordScreenReaderFocus } from "../accessibility/screenReaderFocus";
import { escapeGestureProps } from "./back";

interface Props {
  onUse(): void;
  children: ReactNode;
}

export function UserActivityView({ onUse, children }: Props) {
  const noticePress = ({ target }: { target: HostInstance }) => {
    recordScreenReaderFocus(target);
    onUse();
  };
  // TalkBack sends clicks without touches, and typing causes neither.
  const presses = { onTouchStartCapture: noticePress, onClickCapture: noticePress };
  const others = { onTouchMoveCapture: onUse, onChange: onUse };
  return (
    <View {...escapeGestureProps} {...presses} {...others} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
