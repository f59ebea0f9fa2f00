import { View } from "react-native";
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { tabs } from "../inboxTabs";

interface Props {
  selected: string;
  onSelect(name: string): void;
}

export function InboxTabs({ selected, onSelect }: Props) {
  const longest = Math.max(...tabs.map(({ labelI18n }) => t(labelI18n).length));
  return (
    <View role="tablist" style={styles.strip}>
      {tabs.map(({ name, labelI18n }) => {
        const isSelected = name === selected;
        const label = t(labelI18n);
        return (
          <JovTouchableWithoutFeedback
            key={name}
            gaEnabled
            gaText={label}
            accessibilityRole="tab"
            onPress={() => onSelect(name)}
          >
            <View
              aria-selected={isSelected}
              style={[styles.tab, isSelected && styles.selectedTab, label.length === longest && styles.widestTab]}
            >
              <JovText style={[styles.label, isSelected && styles.selectedLabel]}>{label}</JovText>
            </View>
          </JovTouchableWithoutFeedback>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  /** Each tab is as wide as its label, plus an equal part of the remaining space. */
  tab: {
    flexGrow: 1,
    flexShrink: 0,
    alignItems: "center",
    justifyContent: "center",
    minHeight: 48,
    paddingHorizontal: 6,
    paddingVertical: 6,
    borderBottomWidth: 3,
    borderBottomColor: "transparent",
  },
  /** On narrow phones, only the widest label takes two lines. */
  widestTab: { flexShrink: 1 },
  selectedTab: { borderBottomColor: "$vimoAppColor" },
  label: { color: "$textColor", fontSize: "$fontSizeBodyText1", lineHeight: 18, textAlign: "center" },
  selectedLabel: { color: "$vimoAppColor", fontWeight: "600" },
});
