// Tells a screen who is signed in, and after how long the idle lock comes. The lock itself needs no wrapper.
import { shallowEqual, useSelector } from "react-redux";
import { actionRegistry } from "../registries";
import type { RootState } from "../state";
import { getIsFullScreen } from "../system/navigationSelectors";
import { createWrapper } from "./wrapper";

/** Until the idle lock comes, unless the configuration says otherwise. */
export const DEFAULT_SECONDS = 300;

/** What every wrapped screen gets besides its own properties. */
interface TimeoutProps {
  token: string;
  timeoutInSeconds: number;
  isLogin: boolean;
  isFullScreen: boolean;
}

/** Tokens are a matter of `net/`, which the framework doesn't know. So it asks by name. */
const getTimeoutProps = (state: RootState): TimeoutProps => ({
  token: actionRegistry.getActionByName("getToken")?.(state) ?? "",
  timeoutInSeconds: actionRegistry.getActionByName("getTimeoutInSeconds")?.(state) || DEFAULT_SECONDS,
  isLogin: actionRegistry.getActionByName("getIsLogin")?.(state) ?? false,
  isFullScreen: getIsFullScreen(state),
});

export const withTimeout = createWrapper("withTimeout", (Screen) => {
  return function WithTimeout(props) {
    const timeoutProps = useSelector(getTimeoutProps, shallowEqual);
    return <Screen {...props} {...timeoutProps} />;
  };
});
