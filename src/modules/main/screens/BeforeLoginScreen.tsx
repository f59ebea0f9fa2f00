// The first screen after a launch and after a sign-out, with campaigns, quick links and the LOGIN button.
import { useDispatch, useSelector } from "react-redux";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { getLanguage } from "@/framework/system/getLanguage";
import {
  beforeLoginRedirect,
  TARGET_LOGIN,
  TARGET_PASSCODE,
  TARGET_QUICK_LINK_OR_CAMPAIGN,
} from "@/framework/system/requests";
import { ErrorBoundary } from "@/framework/wrappers/ErrorBoundary";
import { getIsLogin } from "@/net/auth/authSelectors";
import { useScreenAnnouncement } from "@/platform/accessibility/useScreenAnnouncement";
import { useIsInFront } from "@/platform/navigation/screenId";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { BeforeLoginLayout, loginLabel, placeholders, SHEET_RADIUS } from "../beforeLogin/BeforeLoginLayout";
import { Campaigns } from "../beforeLogin/Campaigns";
import { QuickLinks } from "../beforeLogin/QuickLinks";
import { definition } from "../definition";
import { processState } from "../processState";

interface Props {
  componentId: string;
  /** True while the upgrade page covers the screen. */
  appUpdate?: boolean;
}

function BeforeLoginScreen({ componentId, appUpdate = false }: Props) {
  const dispatch = useDispatch();
  const isLogin = useSelector(getIsLogin);
  const language = useSelector(getLanguage);
  // Tells screen reader users where they are after a sign-out or when the app has locked.
  useScreenAnnouncement(loginLabel(isLogin, language));
  const isOnTop = useIsInFront();

  const follow = (deeplink: string) => {
    // Placeholders have no link yet.
    if (deeplink) dispatch(beforeLoginRedirect({ componentId, target: TARGET_QUICK_LINK_OR_CAMPAIGN, deeplink }));
  };
  const logIn = () => dispatch(beforeLoginRedirect({ componentId, target: isLogin ? TARGET_PASSCODE : TARGET_LOGIN }));
  const pressLogin = () => withGaClickCtaBtn({ gaText: loginLabel(isLogin, language), onPress: logIn });

  useScreenEvents(componentId, {
    componentDidAppear() {
      const wasPressed = processState.isLoginPressed;
      processState.isLoginPressed = false;
      if (wasPressed) pressLogin();
    },
  });

  // The LOGIN button must work even if the editors' content crashes the campaigns or the quick links.
  return (
    <BeforeLoginLayout
      language={language}
      isLogin={isLogin}
      campaigns={
        <ErrorBoundary name="Campaigns" fallback={() => placeholders.campaigns}>
          <Campaigns
            componentId={componentId}
            language={language}
            autoplay={isOnTop && !appUpdate}
            onFollow={follow}
            overlap={SHEET_RADIUS}
          />
        </ErrorBoundary>
      }
      quickLinks={
        <ErrorBoundary name="Quick links" fallback={() => placeholders.quickLinks}>
          <QuickLinks language={language} onFollow={follow} />
        </ErrorBoundary>
      }
      onPress={pressLogin}
    />
  );
}
BeforeLoginScreen.displayName = "BeforeLoginScreen";

export const beforeLoginScreen = bindScreenInfo(definition.moduleName, "beforeLogin")(BeforeLoginScreen, null);
