// Tells a screen who is signed in, and after how long the idle lock comes. The lock itself needs no wrapper.
import { shallowEqual, useSelector } from "react-redux";
import { actionRegistry } from "../registries";
import type { RootState } from "../state";
import { getIsFullScreen } from "../system/navigationSelectors";
import { getIsLogin, getToken } from "../system/systemConfigSelectors";
import { createWrapper } from "./wrapper";

const DEFAULT_SECONDS = 300;

/** What every wrapped screen gets besides its own properties. */
export interface TimeoutProps {
  token: string;
  timeoutInSeconds: number;
  isLogin: boolean;
  isFullScreen: boolean;
}

export const getTimeoutProps = (state: RootState): TimeoutProps => ({
  token: getToken(state) ?? "",
  timeoutInSeconds: actionRegistry.getActionByName("getTimeoutInSeconds")?.(state) || DEFAULT_SECONDS,
  isLogin: getIsLogin(state) ?? false,
  isFullScreen: getIsFullScreen(state),
});

export const withTimeout = createWrapper("withTimeout", (Screen) => {
  return function WithTimeout(props) {
    const timeoutProps = useSelector(getTimeoutProps, shallowEqual);
    return <Screen {...props} {...timeoutProps} />;
  };
});
