// A button that shows the current language, and opens a list to change it.
import type { StyleProp, ViewStyle } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { choose } from "@/platform/dialogs/dialogs";
import { hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { LanguageButton } from "@/vimo-mobile-stylesheet/LanguageButton";

interface LanguageButtonWithPickerProps {
  /** "light" is for dark backgrounds. */
  theme?: "light" | "dark";
  /** True before login, when no screens have to be rebuilt in the new language. */
  isPrelogin?: boolean;
  style?: StyleProp<ViewStyle>;
}

const languages = [
  { id: "zh", label: "繁體中文", shortLabel: "繁" },
  { id: "en", label: "English", shortLabel: "EN" },
];

export function LanguageButtonWithPicker(props: LanguageButtonWithPickerProps) {
  const { theme = "light", isPrelogin = false, style } = props;
  const dispatch = useDispatch();
  const current = useSelector(getLanguage);

  const pick = async () => {
    const lang = await choose({ title: "Language / 語言", items: languages, cancel: t("UI_CANCEL") });
    const chosen = languages.find(({ id }) => id === lang);
    if (!chosen) return;
    hostFunctions.withGaClickCtaBtn({ gaText: chosen.label });
    dispatch({ type: USER_CHANGE_LOCALE, payload: { lang, isPrelogin } });
  };

  return (
    <LanguageButton
      currentLanguage={languages.find(({ id }) => id === current)?.shortLabel ?? ""}
      theme={theme}
      style={style}
      onPress={() => hostFunctions.withGaClickCtaBtn({ gaText: "Language", onPress: pick })}
    />
  );
}
