// Shown to customers who aren't signed in, if the configuration starts the app with the login feature.
import { LinearGradient } from "expo-linear-gradient";
import { useEffect } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { navigate } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getReqHeaderXRequestedWith } from "@/framework/system/systemConfigSelectors";
import { getPreLoginModuleConfigVersion } from "@/framework/system/systemSelectors";
import { type TextKey, t } from "@/framework/texts";
import {
  gaConfigClient,
  getRegistrationUrl,
  getSignInUrl,
  getWelcomeScreenSwiper,
} from "@/net/auth/loginConfigSelectors";
import { LOGIN_PROCESS, logger } from "@/net/auth/loginLog";
import { stringFormatter } from "@/net/stringFormatter";
import { windowSize } from "@/platform/device/os";
import { clearCookies } from "@/platform/webView/allWebViews";
import { getFullVersion } from "@/src/utils/fullVersion";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Logo } from "@/vimo-mobile-stylesheet/Logo";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { VimoTestId } from "@/vimo-mobile-stylesheet/VimoTestId";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";
import { welcomeScreenLoaded } from "../actions/welcomeActions";
import { type Slide, SlideCarousel } from "../components/SlideCarousel";
import { loginWebViewScreenBinding } from "./loginWebViewScreen";

/** In points. Phones of this height have more room for pictures. */
const TALL = 812;

const getVersions = (state: RootState): string =>
  [getFullVersion(state), getPreLoginModuleConfigVersion(state)].filter(Boolean).join(" / ");

interface ButtonProps {
  label: string;
  /** The button's name in analytics. */
  name: string;
  testID: string;
  isOutlined?: boolean;
  onPress(): void;
}

function Button({ label, name, testID, isOutlined, onPress }: ButtonProps) {
  return (
    <JovTouchableOpacity
      testID={testID}
      gaEnabled
      gaText={name}
      onPress={onPress}
      style={[styles.button, isOutlined && styles.outlined]}
    >
      <JovText style={[styles.label, isOutlined && styles.outlinedLabel]}>{label}</JovText>
    </JovTouchableOpacity>
  );
}

export function WelcomeScreen({ componentId }: { componentId: string }) {
  const dispatch = useDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const language = useSelector(getLanguage);
  const signInUrl = useSelector(getSignInUrl);
  const registrationUrl = useSelector(getRegistrationUrl);
  const loginUrl = useSelector(gaConfigClient);
  const reqHeaderXRequestedWith = useSelector(getReqHeaderXRequestedWith);
  const slides = useSelector(getWelcomeScreenSwiper) as readonly Slide[];
  const versions = useSelector(getVersions);
  useStatusBar(componentId, "light");

  useEffect(() => {
    dispatch(welcomeScreenLoaded());
    // The next sign-in must not continue the last one's session.
    clearCookies();
  }, [dispatch]);

  const text = (key: TextKey) => t(key, { locale: language });

  function openSettings() {
    const settings = screenRegistry.getScreenByModuleScreen("vimo-profile", "preLoginProfile")?.component;
    navigate(componentId, settings, "", { isHideBottomTabs: true });
  }

  function openWebView(pageUrl: string | undefined, title: string) {
    if (!pageUrl) return;
    logger.info("User clicked login button. Loading login page", LOGIN_PROCESS);
    navigate(componentId, loginWebViewScreenBinding, title, {
      loginUrl,
      webViewUrl: stringFormatter(pageUrl, { language }),
      headers: { reqHeaderXRequestedWith },
      isHideBottomTabs: true,
      isHideTopbarCloseButton: true,
      externalLinks: ["/iam-fe/vimo/customer-support"],
    });
  }

  const isTall = windowSize().height >= TALL;
  const [login, registration] = [text("UI_WELCOME_VIMO_LOGIN"), text("UI_VIMO_WELCOME_CREATE_ACCOUNT")];
  return (
    <View style={styles.screen}>
      <LinearGradient
        colors={["#00008f", "#494df4"]}
        start={[0, 0]}
        end={[1, 1]}
        style={[styles.header, { paddingTop: Math.max(top, 45) }]}
      >
        <Logo type="light" style={styles.logo} />
      </LinearGradient>
      <View style={[styles.slides, { flexGrow: isTall ? 70 : 62 }]}>
        <View style={styles.settings}>
          <JovTouchableOpacity
            accessibilityLabel={text("UI_USER_SETTINGS")}
            hitSlop={10}
            gaEnabled
            gaText="Settings icon"
            onPress={openSettings}
          >
            <VimoIcon iconKey="functional/settings" width={24} height={24} color={VimoTheme.primary} />
          </JovTouchableOpacity>
        </View>
        <JovText role="heading" style={[styles.title, isTall && styles.largeTitle]}>
          {text("UI_WELCOME_TITLE")}
        </JovText>
        {slides.length > 0 && <SlideCarousel slides={slides} language={language} pictureShare={isTall ? 0.62 : 0.5} />}
      </View>
      <View style={[styles.buttons, { flexGrow: isTall ? 30 : 38, paddingBottom: Math.max(bottom, 16) }]}>
        <Button
          testID={VimoTestId.BUTTON_LOGIN}
          label={text("UI_WELCOME_VIMO_LOGIN_BTN")}
          name={login}
          onPress={() => openWebView(signInUrl, login)}
        />
        <Button
          testID={VimoTestId.BUTTON_REGISTRATION}
          label={text("UI_VIMO_WELCOME_CREATE_ACCOUNT_BTN")}
          name={registration}
          isOutlined
          onPress={() => openWebView(registrationUrl, registration)}
        />
        <JovText style={styles.version}>{`${text("UI_USER_PROFILE_APP_VERSION")} ${versions}`}</JovText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$white" },
  header: { minHeight: 89, alignItems: "center" },
  logo: { width: 191, height: 30 },
  slides: { flexBasis: 0, flexShrink: 1 },
  settings: { height: 56, alignItems: "flex-end", justifyContent: "center", paddingHorizontal: 16 },
  title: {
    paddingHorizontal: 16,
    fontSize: "$fontSizeH3",
    fontWeight: "600",
    lineHeight: 26,
    color: "$titleBarColor",
    textAlign: "center",
  },
  largeTitle: { fontSize: "$fontSizeH2", lineHeight: 30 },
  buttons: { flexBasis: 0, justifyContent: "center", paddingTop: 8, paddingHorizontal: 32, gap: 12 },
  button: {
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: 24,
    borderColor: "$vimoAppColor",
    backgroundColor: "$vimoAppColor",
  },
  outlined: { backgroundColor: "$white" },
  label: { color: "$white", fontWeight: "600", lineHeight: 20, textAlign: "center" },
  outlinedLabel: { color: "$vimoAppColor" },
  version: { color: "#767676", fontSize: "$fontSizeCaption1", lineHeight: 18, textAlign: "center" },
});
