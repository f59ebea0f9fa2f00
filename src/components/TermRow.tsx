// A row for terms that the customer accepts: a checkbox, the title, and a link to the text.
import { Pressable, View } from "react-native";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Checkbox } from "./Checkbox";

interface TermRowProps {
  title: string;
  /** Distinguishes terms with the same title. */
  note?: string;
  linkText: string;
  isOn: boolean;
  onChange(isOn: boolean): void;
  /** Shows the terms. */
  onOpen(): void;
}

export function TermRow({ title, note, linkText, isOn, onChange, onOpen }: TermRowProps) {
  return (
    <View style={styles.row}>
      <Checkbox label={`${title} ${note ?? linkText}`} isChecked={isOn} onChange={onChange} />
      <View style={styles.text}>
        {/* Screen readers skip these texts, since the checkbox says them. A press on them ticks the checkbox. */}
        <Pressable aria-hidden focusable={false} onPress={() => onChange(!isOn)}>
          <JovText style={styles.title}>{title}</JovText>
          {note ? <JovText style={styles.note}>{note}</JovText> : null}
        </Pressable>
        <JovTouchableOpacity gaEnabled gaText={linkText} accessibilityRole="link" hitSlop={8} onPress={onOpen}>
          <JovText style={styles.link}>{linkText}</JovText>
        </JovTouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 12,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: "$grayBorderColor",
    borderRadius: 8,
  },
  text: { flex: 1 },
  title: { color: "$textColor", fontWeight: "600", lineHeight: 22 },
  note: { color: "$textColor", lineHeight: 22 },
  link: { color: "$vimoAppColor", lineHeight: 22, textDecorationLine: "underline" },
});
