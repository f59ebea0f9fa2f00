// The terms of a disclaimer. Each has a checkbox or a switch, and a link to its text.
import { View } from "react-native";
import { type Origin, openUrl } from "@/platform/links/links";
import { TermRow } from "@/src/components/TermRow";
import { VimoSwitch } from "@/src/components/VimoSwitch";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import type { ShownTncItem } from "../disclaimerProps";

interface TncItemProps {
  item: ShownTncItem;
  /**
   * The parent owns this value. Neither component here stores a change, so the parent has to pass
   * the new value back after `onChange`.
   */
  isOn: boolean;
  onChange(isOn: boolean): void;
  /** The origin of the link to the terms. */
  origin: Origin;
}

/**
 * `TermRow` does the layout; here the term's `title` becomes the text of the link, and its `label`
 * the text of the row.
 */
export const TncCheckbox = ({ item: { label, title, deepLink }, isOn, onChange, origin }: TncItemProps) => (
  <TermRow title={label} linkText={title} isOn={isOn} onChange={onChange} onOpen={() => openUrl(deepLink, origin)} />
);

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

/**
 * With `flex: 1`, the text takes the width that the switch leaves, so a long label wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  text: { flex: 1 },
  label: { color: "$textColor", lineHeight: 22 },
  link: { color: "$vimoAppColor", lineHeight: 22, textDecorationLine: "underline" },
});
