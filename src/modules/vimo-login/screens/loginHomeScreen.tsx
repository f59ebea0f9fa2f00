// A configuration may start the app here. Who is signed in unlocks the app, others are welcomed.
import { useSelector } from "react-redux";
import { mergeOptions } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { getIsLogin } from "@/net/auth/authSelectors";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { type LocalAuthProps, LocalAuthScreen } from "./localAuthScreen";
import { WelcomeScreen } from "./WelcomeScreen";

/** Most configurations start elsewhere. */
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
