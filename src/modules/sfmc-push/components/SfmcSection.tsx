// The section of the settings screen that shows whether notifications are allowed.
import { View } from "react-native";
import { SettingRow } from "@/src/shared/settings/SettingRow";
import { styles } from "@/src/shared/settings/styles";
import { useTexts } from "@/src/utils/useTexts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { useNotificationSettings } from "../useNotificationSettings";

export function SfmcSection() {
  const text = useTexts();
  const { isAllowed, change } = useNotificationSettings();
  return (
    <>
      <View style={[styles.headerRow, styles.headerRowSpace]}>
        <JovText role="heading" style={styles.headerText}>
          {text("UI_USER_SETTINGS_SFMC")}
        </JovText>
      </View>
      <View style={styles.sectionContentView}>
        <SettingRow
          label={text("UI_USER_SETTINGS_SFMC_PUSH")}
          value={text(isAllowed ? "UI_USER_SETTINGS_SFMC_ON" : "UI_USER_SETTINGS_SFMC_OFF")}
          hasArrow
          isLast
          onPress={change}
        />
      </View>
      <View style={styles.captionRow}>
        <JovText style={styles.captionText}>{text("UI_USER_SETTINGS_SFMC_REMARKS")}</JovText>
      </View>
    </>
  );
}
