// The first screen, if the configuration starts the app with the login feature. Signed-in customers unlock the app
// here, others see the welcome screen.
import { useSelector } from "react-redux";
import { mergeOptions } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { getIsLogin } from "@/net/auth/authSelectors";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { type LocalAuthProps, LocalAuthScreen } from "./localAuthScreen";
import { WelcomeScreen } from "./WelcomeScreen";

/** Loaded lazily, because most configurations start with another screen. */
const Welcome = lazyComponent(() => WelcomeScreen);

function HomeScreen(props: LocalAuthProps) {
  const { componentId } = props;
  useScreenEvents(componentId, {
    componentDidAppear: () => mergeOptions({ componentId }, { statusBar: { visible: true, drawBehind: true } }),
  });
  const Content = useSelector(getIsLogin) ? LocalAuthScreen : Welcome;
  return <Content {...props} />;
}

export const loginHomeScreenBinding = bindScreenInfo(definition.moduleName, "home")(HomeScreen, null);
