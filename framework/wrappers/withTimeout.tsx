// Gives a screen the customer's token and the time until the idle lock. The lock itself doesn't need this wrapper.
import { shallowEqual, useSelector } from "react-redux";
import { actionRegistry } from "../registries";
import type { RootState } from "../state";
import { getIsFullScreen } from "../system/navigationSelectors";
import { createWrapper } from "./wrapper";

/** Time until the idle lock, if the configuration has no other value. */
export const DEFAULT_IDLE_SECONDS = 300;

/** Props that every wrapped screen gets. */
interface TimeoutProps {
  token: string;
  timeoutInSeconds: number;
  isLogin: boolean;
  isFullScreen: boolean;
}

/** Looked up by name, because the framework can't import `net/`. */
const getTimeoutProps = (state: RootState): TimeoutProps => ({
  token: actionRegistry.getActionByName("getToken")?.(state) ?? "",
  timeoutInSeconds: actionRegistry.getActionByName("getTimeoutInSeconds")?.(state) || DEFAULT_IDLE_SECONDS,
  isLogin: actionRegistry.getActionByName("getIsLogin")?.(state) ?? false,
  isFullScreen: getIsFullScreen(state),
});

export const withTimeout = createWrapper("withTimeout", (Screen) => {
  return function WithTimeout(props) {
    const timeoutProps = useSelector(getTimeoutProps, shallowEqual);
    return <Screen {...props} {...timeoutProps} />;
  };
});
