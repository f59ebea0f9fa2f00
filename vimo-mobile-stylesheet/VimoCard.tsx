import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useMarginStyleSplitter } from "./inner/useMarginStyleSplitter";
import { VimoShadow } from "./VimoShadow";
import { VimoSpace } from "./VimoSpace";
import { VimoTheme } from "./VimoTheme";

interface VimoCardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white card with a soft shadow. */
export function VimoCard({ style, children }: VimoCardProps) {
  const { margin, others } = useMarginStyleSplitter(style);
  const card = [{ backgroundColor: VimoTheme.color.white, borderRadius: 8 }, VimoSpace.p16, others];
  return (
    <VimoShadow style={[{ borderRadius: others.borderRadius }, margin]}>
      <View style={card}>{children}</View>
    </VimoShadow>
  );
}
