// The lock of the app. After a sign-in the customer sets his passcode here, and later it lets him back in.
import { useEffect, useState } from "react";
import { useSelector } from "react-redux";
import { HOME_DID_APPEARED } from "@/framework/actionTypes";
import { emptyList } from "@/framework/empty";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { localAuthComponentRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getIsLogin } from "@/net/auth/authSelectors";
import { logger, PASSCODE } from "@/net/auth/loginLog";
import { UserSession } from "@/net/UserSession";
import { type PromptedPermission, useRequestPermissions } from "@/src/modules/main/useRequestPermissions";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { NothingToAsk } from "../components/NothingToAsk";
import { definition } from "../definition";
import { getIsPasscodeSet } from "../selectors";
import "../texts";
import { EnterPasscode } from "./EnterPasscode";
import { NewPasscode } from "./NewPasscode";

export const LOCAL_AUTH_SCREEN_NAME = "passcode";
export const LOCAL_AUTH_SCREEN_ID = `${definition.moduleName}/${LOCAL_AUTH_SCREEN_NAME}`;

const biometric: readonly PromptedPermission[] = ["biometric"];

export interface LocalAuthProps {
  componentId: string;
  /** A page about a new version of the app covers this one. */
  appUpdate?: boolean;
}

/** How often the screen came into view, also from below a modal. */
function useAppearances(componentId: string): number {
  const [appearances, setAppearances] = useState(0);
  useScreenEvents(componentId, {
    componentDidAppear() {
      logger.debug("Passcode page is shown", PASSCODE);
      store.dispatch({ type: HOME_DID_APPEARED });
      // What its sections found out may have changed. They report again when they are drawn again.
      localAuthComponentRegistry.resetComponentState();
      setAppearances((count) => count + 1);
    },
  });
  return appearances;
}

export function LocalAuthScreen(props: LocalAuthProps) {
  // For good: a new passcode is stored before this screen goes.
  const [isNew] = useState(() => !getIsPasscodeSet(store.getState()));
  const appearances = useAppearances(props.componentId);
  useStatusBar(props.componentId, "light");
  useEffect(UserSession.initUserSession, []);

  const isLogin = useSelector(getIsLogin);
  if (isNew && !isLogin) return <NothingToAsk {...props} />;
  const Content = isNew ? NewPasscode : EnterPasscode;
  return <Content {...props} appearances={appearances} />;
}
LocalAuthScreen.displayName = "LocalAuthScreen";

/** Who comes back with a passcode is offered his face or finger in its place. */
function LocalAuthWrapper(props: LocalAuthProps) {
  const [permissions] = useState(() => (getIsPasscodeSet(store.getState()) ? biometric : emptyList));
  useRequestPermissions(permissions, LOCAL_AUTH_SCREEN_ID, false, true);
  return <LocalAuthScreen {...props} />;
}
LocalAuthWrapper.displayName = "LocalAuthWrapper";

export const localAuthScreenBinding = bindScreenInfo(definition.moduleName, LOCAL_AUTH_SCREEN_NAME)(LocalAuthWrapper);
