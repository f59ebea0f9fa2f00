import { ScrollView, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { getLanguage, isLanguage } from "@/framework/system/getLanguage";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { styles } from "@/src/shared/settings/styles";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { useTexts } from "@/src/utils/useTexts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { getSupportedLanguages } from "../selectors";

export function LanguageScreen({ componentId }: { componentId: string }) {
  const dispatch = useDispatch();
  const text = useTexts();
  const current = useSelector(getLanguage);
  // The configuration may list languages that only later releases support.
  const languages = Object.entries(useSelector(getSupportedLanguages)).filter(([code]) => isLanguage(code));
  const heading = text("UI_VIMO_USER_SETTINGS_APP_PREF");
  useStatusBar(componentId, "light");

  return (
    <ScrollView
      bounces={false}
      overScrollMode="never"
      style={styles.rootContainer}
      contentContainerStyle={styles.scrollViewContent}
    >
      <JovText role="heading" style={[styles.headerRow, styles.headerText]}>
        {heading}
      </JovText>
      <View role="radiogroup" aria-label={heading} style={styles.sectionContentView}>
        {languages.map(([code, name], index) => (
          <JovTouchableOpacity
            key={code}
            accessibilityRole="radio"
            aria-checked={code === current}
            gaEnabled
            gaText={name}
            onPress={() => dispatch(changeLocale(code))}
            style={[styles.sectionRow, index === languages.length - 1 && styles.lastRow]}
          >
            <JovText style={styles.text}>{name}</JovText>
            {code === current && <VimoIcon iconKey="functional/check" width={24} height={24} />}
          </JovTouchableOpacity>
        ))}
      </View>
    </ScrollView>
  );
}
