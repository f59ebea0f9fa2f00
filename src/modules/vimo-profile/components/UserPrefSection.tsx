import { View } from "react-native";
import { useSelector } from "react-redux";
import { navigate } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { SettingRow } from "@/src/shared/settings/SettingRow";
import { styles } from "@/src/shared/settings/styles";
import { useTexts } from "@/src/utils/useTexts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { languageScreen } from "../screens/screens";
import { getSupportedLanguages } from "../selectors";

/** Returns undefined if the configuration doesn't list the language. */
const getLanguageName = (state: RootState): string | undefined => getSupportedLanguages(state)[getLanguage(state)];

export function UserPrefSection({ componentId }: { componentId: string }) {
  const text = useTexts();
  const isEnglish = useSelector(getLanguage) === "en";
  const name = useSelector(getLanguageName);
  const ownName = text(isEnglish ? "UI_USER_PROFILE_LANGUAGE_ENGLISH" : "UI_USER_PROFILE_LANGUAGE_CHINESE");

  function openLanguages() {
    navigate(componentId, languageScreen);
  }

  return (
    <>
      <View style={styles.headerRow}>
        <JovText role="heading" style={styles.headerText}>
          {text("UI_VIMO_USER_SETTINGS_APP_PREF")}
        </JovText>
      </View>
      <View style={styles.sectionContentView}>
        <SettingRow
          label={text("UI_USER_SETTINGS_LANGUAGE")}
          value={name ?? ownName}
          hasArrow
          isLast
          onPress={openLanguages}
        />
      </View>
    </>
  );
}
