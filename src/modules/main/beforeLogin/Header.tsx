// The logo and the buttons for language and contact, over the banners. They are dark or light, to be readable on the
// current picture.
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { navigate } from "@/framework/navigation/navigationService";
import { t } from "@/framework/texts";
import { LanguageButtonWithPicker } from "@/src/components/LanguageButtonWithPicker";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Logo } from "@/vimo-mobile-stylesheet/Logo";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { VimoTestId } from "@/vimo-mobile-stylesheet/VimoTestId";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";
import { supportScreen } from "../screens/lazyScreens";
import type { Banner } from "./content";

/**
 * `theme` is that of the current banner, so the header's colours change with the picture.
 */
interface Props {
  componentId: string;
  theme: Banner["theme"];
  language: string;
}

/**
 * Passes `theme` on to the logo and the language button, and picks the icon's colour itself:
 * "light" gives white, "dark" gives the primary colour. The outer view is "box-none", so it takes
 * no touches itself but its buttons do.
 */
export function Header({ componentId, theme, language }: Props) {
  // Keeps the header below the status bar or notch. With an inset of 47 points, for example, the
  // padding is 47 + 8 = 55.
  const { top } = useSafeAreaInsets();
  // The contact button shows just an icon, so this text is its name for screen readers.
  const title = t("UI_CONTACT_US_TITLE", { locale: language });
  // Handed to `withGaClickCtaBtn` as its `onPress`, together with the text for analytics, instead
  // of being the button's own handler.
  const enquire = () => void navigate(componentId, supportScreen, "", { isHideBottomTabs: true });
  return (
    <View pointerEvents="box-none" style={[styles.header, { paddingTop: top + 8 }]}>
      <Logo type={theme} containerStyle={styles.logo} />
      <LanguageButtonWithPicker theme={theme} isPrelogin />
      <JovTouchableOpacity
        testID={VimoTestId.BUTTON_ENQUIRE}
        accessibilityLabel={title}
        hitSlop={10}
        onPress={() => withGaClickCtaBtn({ gaText: "Enquiry", onPress: enquire })}
      >
        <VimoIcon
          iconKey="functional/enquire"
          width={24}
          height={24}
          color={theme === "light" ? VimoTheme.white : VimoTheme.primary}
        />
      </JovTouchableOpacity>
    </View>
  );
}

/**
 * The logo takes all the width that is left, which pushes both buttons to the right edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", paddingHorizontal: 16, gap: 12 },
  logo: { flex: 1 },
});
