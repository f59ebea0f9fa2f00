import type { StyleProp, TextStyle } from "react-native";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { styles } from "./styles";

interface Props {
  label: string;
  /** The current choice. */
  value?: string;
  hasArrow?: boolean;
  isLast?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  onPress(): void;
}

export function SettingRow({ label, value, hasArrow, isLast, labelStyle, onPress }: Props) {
  return (
    <JovTouchableOpacity
      gaEnabled
      gaText={label}
      onPress={onPress}
      style={[styles.sectionRow, isLast && styles.lastRow]}
    >
      <JovText style={[styles.text, labelStyle]}>{label}</JovText>
      {value ? <JovText style={styles.sectionValue}>{value}</JovText> : null}
      {hasArrow && <VimoIcon iconKey="functional/arrow-right" width={16} height={16} />}
    </JovTouchableOpacity>
  );
}
