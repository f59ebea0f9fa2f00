// Keeps a screen mounted, with everything typed in it, while a system page covers it.
import { type ReactNode, useContext } from "react";
import { View } from "react-native";
import { ScreenCovered } from "@/src/utils/useStatusBar";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  isCovered: boolean;
  children: ReactNode;
}

export function KeepMounted({ isCovered, children }: Props) {
  const isWithinCovered = useContext(ScreenCovered);
  return (
    <View style={isCovered ? styles.covered : styles.screen}>
      <ScreenCovered value={isCovered || isWithinCovered}>{children}</ScreenCovered>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  covered: { display: "none" },
});
