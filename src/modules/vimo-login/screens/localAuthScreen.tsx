// The PIN screen. After a sign-in, the customer creates a PIN here. Later it unlocks the app.
import { useEffect, useState } from "react";
import { useSelector } from "react-redux";
import { HOME_DID_APPEARED } from "@/framework/actionTypes";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { getIsLogin } from "@/net/auth/authSelectors";
import { logger, PASSCODE } from "@/net/auth/loginLog";
import { UserSession } from "@/src/shared/customer/UserSession";
import { CloseWhenSignedOut } from "@/src/shared/identity/components/CloseWhenSignedOut";
import { useEarlyTaps } from "@/src/shared/identity/passcode/useEarlyTaps";
import { getIsPasscodeSet } from "@/src/shared/identity/selectors";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { definition } from "../definition";
import "@/src/shared/identity/texts";
import { EnterPasscode } from "./EnterPasscode";
import { NewPasscode } from "./NewPasscode";

export interface LocalAuthProps {
  componentId: string;
  /** True while the upgrade page covers this screen. */
  appUpdate?: boolean;
}

function useHasAppeared(componentId: string): boolean {
  const [hasAppeared, setHasAppeared] = useState(false);
  useScreenEvents(componentId, {
    componentDidAppear() {
      logger.debug("Passcode page is shown", PASSCODE);
      store.dispatch({ type: HOME_DID_APPEARED });
      setHasAppeared(true);
    },
  });
  return hasAppeared;
}

export function LocalAuthScreen(props: LocalAuthProps) {
  // Never updated, because a new PIN is stored while this screen is still open.
  const [isNew] = useState(() => !getIsPasscodeSet(store.getState()));
  const hasAppeared = useHasAppeared(props.componentId);
  useStatusBar(props.componentId, "light");
  useEarlyTaps(props.componentId);
  useEffect(UserSession.initUserSession, []);

  const isLogin = useSelector(getIsLogin);
  if (isNew && !isLogin) return <CloseWhenSignedOut {...props} />;
  return isNew ? <NewPasscode /> : <EnterPasscode appUpdate={props.appUpdate} hasAppeared={hasAppeared} />;
}
LocalAuthScreen.displayName = "LocalAuthScreen";

export const localAuthScreenBinding = bindScreenInfo(definition.moduleName, "passcode")(LocalAuthScreen, null);
