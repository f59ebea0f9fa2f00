// Replaces the app's top bar above the sign-in page: back, language and help.
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { navigate, pop } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { mergeTexts, t } from "@/framework/texts";
import { LanguageButtonWithPicker } from "@/src/components/LanguageButtonWithPicker";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { VimoTestId } from "@/vimo-mobile-stylesheet/VimoTestId";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";

const texts = mergeTexts({ en: { UI_SPOKEN_LOGIN_BACK: "Back" }, zh: { UI_SPOKEN_LOGIN_BACK: "返回" } });

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}

const HIT_SLOP = 10;

const icon = (iconKey: string) => <VimoIcon iconKey={iconKey} width={24} height={24} color={VimoTheme.primary} />;

interface Props {
  componentId: string;
  /** Gives the status bar a dark background, because its text is white. */
  hasDarkEdge: boolean;
}

export function LoginHeader({ componentId, hasDarkEdge }: Props) {
  const { top } = useSafeAreaInsets();
  const enquire = () => {
    const support = screenRegistry.getScreenByModuleScreen("system", "supportScreen")?.component;
    navigate(componentId, support, "", { isHideBottomTabs: true });
  };
  return (
    <>
      {hasDarkEdge && <View style={[styles.edge, { height: top }]} />}
      <View style={styles.header}>
        <JovTouchableOpacity
          testID={VimoTestId.BUTTON_BACK}
          accessibilityLabel={t("UI_SPOKEN_LOGIN_BACK")}
          hitSlop={HIT_SLOP}
          gaEnabled
          gaText="backBtn"
          onPress={() => pop(componentId)}
        >
          {icon("functional/arrow-left")}
        </JovTouchableOpacity>
        <LanguageButtonWithPicker theme="dark" isPrelogin style={styles.language} />
        <JovTouchableOpacity
          testID={VimoTestId.BUTTON_ENQUIRE}
          accessibilityLabel={t("UI_CONTACT_US_TITLE")}
          hitSlop={HIT_SLOP}
          onPress={() => withGaClickCtaBtn({ gaText: "Enquiry", onPress: enquire })}
        >
          {icon("functional/enquire")}
        </JovTouchableOpacity>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  edge: { position: "absolute", top: 0, left: 0, right: 0, backgroundColor: "$titleBarColor" },
  header: { flexDirection: "row", alignItems: "center", minHeight: 56, paddingHorizontal: 16, gap: 16 },
  language: { marginLeft: "auto" },
});
