// The first screen after a launch and after a sign-out: campaigns, shortcuts, and the way to the sign-in.
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useDeferredValue } from "react";
import { View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { getLanguage } from "@/framework/system/systemConfigSelectors";
import { t } from "@/framework/texts";
import { ErrorBoundary } from "@/framework/wrappers/ErrorBoundary";
import { getIsLogin } from "@/net/auth/authSelectors";
import { withGaClickCtaBtn } from "@/src/modules/google-analytics/actions/withGaClickCtaBtn";
import { getGreetingMessageKey } from "@/src/utils/greeting";
import { lateComponent } from "@/src/utils/lateComponent";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { VimoTestId } from "@/vimo-mobile-stylesheet/VimoTestId";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { beforeLoginRedirect, TARGET_LOGIN, TARGET_PASSCODE, TARGET_QUICK_LINK_OR_CAMPAIGN } from "../actions/requests";
import type { CampaignsProps } from "../beforeLogin/Campaigns";
import type { QuickLinksProps } from "../beforeLogin/QuickLinks";
import { definition } from "../definition";

const Campaigns = lateComponent<CampaignsProps>(() => require("../beforeLogin/Campaigns").Campaigns);
const QuickLinks = lateComponent<QuickLinksProps>(() => require("../beforeLogin/QuickLinks").QuickLinks);

/** The sheet's round corners lie over the pictures. */
const CORNER = 30;

interface ContentProps {
  name: string;
  /** What it takes up while it isn't there. */
  room: ViewStyle;
  children: ReactNode;
}

/**
 * The way into the app is there at once, and the content follows right after, with its code. Editors make it:
 * whatever is wrong with it, the way in stays.
 */
function Content({ name, room, children }: ContentProps) {
  const isDue = useDeferredValue(true, false);
  const empty = <View style={room} />;
  return (
    <ErrorBoundary name={name} fallback={() => empty}>
      {isDue ? children : empty}
    </ErrorBoundary>
  );
}

interface Props {
  componentId: string;
  /** The page that asks for an upgrade covers the screen. */
  appUpdate?: boolean;
}

function BeforeLoginScreen({ componentId, appUpdate = false }: Props) {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const isLogin = useSelector(getIsLogin);
  const language = useSelector(getLanguage);
  const isOnTop = useSelector(getComponentId) === componentId;

  const text = (key: string) => t(key, { locale: language });
  const loginLabel = text(isLogin ? "UI_BEFORE_LOGIN_UNLOCK" : "UI_BEFORE_LOGIN_LOGIN_OR_REGISTER");
  const logIn = () => dispatch(beforeLoginRedirect({ componentId, target: isLogin ? TARGET_PASSCODE : TARGET_LOGIN }));
  const follow = (deeplink: string) =>
    dispatch(beforeLoginRedirect({ componentId, target: TARGET_QUICK_LINK_OR_CAMPAIGN, deeplink }));
  return (
    <View style={styles.screen}>
      <LinearGradient colors={["#ededfe", "#e2f3eb"]} style={StyleSheet.absoluteFill} />
      <Content name="Campaigns" room={styles.campaigns}>
        <Campaigns
          componentId={componentId}
          language={language}
          autoplay={isOnTop && !appUpdate}
          onFollow={follow}
          overlap={CORNER}
        />
      </Content>
      <View style={[styles.sheet, { paddingBottom: Math.max(bottom, 16) }]}>
        <VimoText name="AppMobilePageTitle/Left/MineShaft" maxFontSizeMultiplier={maxFontSizeMultiplier} role="heading">
          {text(getGreetingMessageKey())}
        </VimoText>
        <Content name="Quick links" room={styles.quickLinks}>
          <QuickLinks language={language} onFollow={follow} />
        </Content>
        <VimoButton
          testID={VimoTestId.BUTTON_LOGIN}
          fullWidth
          label={loginLabel}
          onPress={() => withGaClickCtaBtn({ gaText: loginLabel, onPress: logIn })}
        />
      </View>
    </View>
  );
}
BeforeLoginScreen.displayName = "BeforeLoginScreen";

export const beforeLoginScreen = bindScreenInfo(definition.moduleName, "beforeLogin")(BeforeLoginScreen);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  campaigns: { flex: 1 },
  quickLinks: { height: 198 },
  sheet: {
    flexShrink: 1,
    paddingTop: 20,
    paddingHorizontal: 16,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: "$white",
    gap: 8,
  },
});
