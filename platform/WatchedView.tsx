// Tells of everything that the customer does inside it, and takes nothing of that.
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface Props {
  onUse(): void;
  children: ReactNode;
}

export function WatchedView({ onUse, children }: Props) {
  const notice = () => {
    onUse();
    return false;
  };
  // What is typed is no touch. Phones tell of texts that change, browsers of keys.
  const typing = { onChange: onUse, onKeyDownCapture: onUse };
  return (
    <View
      {...typing}
      style={styles.fill}
      onStartShouldSetResponderCapture={notice}
      onMoveShouldSetResponderCapture={notice}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
