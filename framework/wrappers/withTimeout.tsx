// The idle lock. While a wrapped screen is in view, the app locks itself when the signed-in customer has left it
// alone for too long.
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { shallowEqual, useSelector } from "react-redux";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CLEAN_POST_LOGIN_CONFIG_FROM_STATE, HIDE_BOTTOM_TABS, SCREEN_IS_LOCKED } from "../actionTypes";
import { dismissAllModals, dismissAllOverlays } from "../navigation/navigationService";
import { useScreenEvents } from "../navigation/useScreenEvents";
import { actionRegistry } from "../registries";
import { setBottomsheetExpanded } from "../sharedActions";
import type { RootState } from "../state";
import { store } from "../store/storeIndex";
import { idleTime, renewLastAccess } from "../system/idleTime";
import { getIsFullScreen } from "../system/navigationSelectors";
import { getIsLogin, getToken } from "../system/systemConfigSelectors";
import { createWrapper } from "./wrapper";

const CHECK_MS = 1000;
const DEFAULT_SECONDS = 300;

/** What every wrapped screen gets besides its own properties. */
export interface TimeoutProps {
  token: string;
  timeoutInSeconds: number;
  isLogin: boolean;
  isFullScreen: boolean;
}

const getAccess = (state: RootState): TimeoutProps => ({
  token: getToken(state) ?? "",
  timeoutInSeconds: actionRegistry.getActionByName("getTimeoutInSeconds")?.(state) || DEFAULT_SECONDS,
  isLogin: getIsLogin(state) ?? false,
  isFullScreen: getIsFullScreen(state),
});

function isLockDue(): boolean {
  const { isLogin, isFullScreen, timeoutInSeconds } = getAccess(store.getState());
  return isLogin && !isFullScreen && idleTime() > timeoutInSeconds * 1000;
}

/** False while no feature can ask for the passcode. */
function lock(): boolean {
  const showPasscode = actionRegistry.getActionByName("showPasscode");
  if (!showPasscode) return false;
  // Other screens in view would lock again while the app restarts.
  renewLastAccess();
  dismissAllOverlays();
  dismissAllModals();
  showPasscode();
  store.dispatch({ type: CLEAN_POST_LOGIN_CONFIG_FROM_STATE });
  store.dispatch(setBottomsheetExpanded({ bottomSheetExpanded: false }));
  store.dispatch({ type: SCREEN_IS_LOCKED });
  store.dispatch({ type: HIDE_BOTTOM_TABS });
  return true;
}

/** Checks every second between the screen's coming and its going. */
function useIdleLock(componentId: string): void {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => clearInterval(timer.current);
  useScreenEvents(componentId, {
    componentDidAppear() {
      stop();
      renewLastAccess();
      timer.current = setInterval(() => isLockDue() && lock() && stop(), CHECK_MS);
    },
    componentDidDisappear: stop,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the screen goes for good
  useEffect(() => stop, []);
}

/** A drag anywhere on the screen counts as use. Nothing is taken from the screen. */
function noticeMove(): boolean {
  renewLastAccess();
  return false;
}

export const withTimeout = createWrapper("withTimeout", (Screen) => {
  return function WithTimeout(props: { componentId: string }) {
    const access = useSelector(getAccess, shallowEqual);
    useIdleLock(props.componentId);
    // biome-ignore lint/correctness/useExhaustiveDependencies: leaving full screen is use as well
    useEffect(renewLastAccess, [access.isFullScreen]);
    return (
      <View style={styles.container} onMoveShouldSetResponderCapture={noticeMove}>
        <Screen {...props} {...access} />
      </View>
    );
  };
});

const styles = StyleSheet.create({ container: { flex: 1 } });
