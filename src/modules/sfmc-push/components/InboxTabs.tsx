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
            aria-selected={isSelected}
            onPress={() => onSelect(name)}
          >
            <View style={[styles.tab, isSelected && styles.selectedTab]}>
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
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  /** As wide as its words, and with its share of what is left. */
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: "center",
    justifyContent: "center",
    minHeight: 48,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderBottomWidth: 3,
    borderBottomColor: "transparent",
  },
  selectedTab: { borderBottomColor: "$vimoAppColor" },
  label: { color: "$textColor", fontSize: "$fontSizeBodyText1", lineHeight: 18, textAlign: "center" },
  selectedLabel: { color: "$vimoAppColor", fontWeight: "600" },
});
