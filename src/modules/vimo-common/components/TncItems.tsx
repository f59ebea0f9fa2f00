// The terms of a disclaimer, each with a box to tick or a switch, and a link to its text.
import { View } from "react-native";
import { type Origin, openUrl } from "@/platform/links";
import { Checkbox } from "@/src/components/Checkbox";
import { VimoSwitch } from "@/src/components/VimoSwitch";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import type { ShownTncItem } from "../disclaimerProps";

interface TncItemProps {
  item: ShownTncItem;
  isOn: boolean;
  onChange(isOn: boolean): void;
  /** Of the link to the terms. */
  origin: Origin;
}

export function TncCheckbox({ item: { label, title, deepLink }, isOn, onChange, origin }: TncItemProps) {
  return (
    <View style={[styles.row, styles.bordered]}>
      <Checkbox label={`${label} ${title}`} isChecked={isOn} onChange={onChange} />
      <View style={styles.text}>
        <JovText style={styles.strong}>{label}</JovText>
        <JovTouchableOpacity
          gaEnabled
          gaText={title}
          accessibilityRole="link"
          hitSlop={8}
          onPress={() => openUrl(deepLink, origin)}
        >
          <JovText style={styles.link}>{title}</JovText>
        </JovTouchableOpacity>
      </View>
    </View>
  );
}

export function TncToggle({ item: { label, title, deepLink }, isOn, onChange, origin }: TncItemProps) {
  return (
    <View style={styles.row}>
      <JovText style={[styles.text, styles.label]}>
        {`${label} `}
        <JovText gaEnabled gaText={title} onPress={() => openUrl(deepLink, origin)} style={styles.link}>
          {title}
        </JovText>
      </JovText>
      <VimoSwitch accessibilityLabel={`${label} ${title}`} value={isOn} onValueChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  bordered: { gap: 0, paddingVertical: 12, borderWidth: 1, borderColor: "$grayBorderColor", borderRadius: 8 },
  text: { flex: 1 },
  label: { color: "$textColor", lineHeight: 22 },
  strong: { color: "$textColor", fontWeight: "600", lineHeight: 22 },
  link: { color: "$vimoAppColor", lineHeight: 22, textDecorationLine: "underline" },
});
