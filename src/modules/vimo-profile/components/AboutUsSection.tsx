import { View } from "react-native";
import { SettingRow } from "@/src/shared/settings/SettingRow";
import { styles } from "@/src/shared/settings/styles";
import { useTexts } from "@/src/utils/useTexts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { getPicsDeepLink, getSecurityAwarenessDeepLink, getTermsConditionsDeepLink } from "../selectors";
import { useConfiguredLink } from "./useConfiguredLink";

export function AboutUsSection() {
  const text = useTexts();
  const rows = [
    { key: "UI_VIMO_USER_PROFILE_TERMS", open: useConfiguredLink(getTermsConditionsDeepLink) },
    { key: "UI_USER_SETTING_PRIVACY_POLICY", open: useConfiguredLink(getPicsDeepLink) },
    { key: "UI_USER_SETTING_SECURITY_AWARENESS", open: useConfiguredLink(getSecurityAwarenessDeepLink) },
  ] as const;
  return (
    <>
      <View style={[styles.headerRow, styles.headerRowSpace]}>
        <JovText role="heading" style={styles.headerText}>
          {text("UI_USER_SETTINGS_ABOUT")}
        </JovText>
      </View>
      <View style={styles.sectionContentView}>
        {rows.map(({ key, open }, index) => (
          <SettingRow key={key} label={text(key)} isLast={index === rows.length - 1} onPress={open} />
        ))}
      </View>
    </>
  );
}
