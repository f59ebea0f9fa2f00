/*
 * Shows an error view and shares one closing step, retry then pop, between three triggers: the top
 * bar's back button, the phone's back key and a new foreground time in the store. That step is an
 * effect event, so the effects call it with the props of the latest render, though `retryAction`
 * isn't among their dependencies.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { useSelector } from "react-redux";
import { mergeOptions, pop } from "@/framework/navigation/navigationService";
import { getForegroundTime } from "@/framework/system/systemSelectors";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { useBackKey } from "@/src/utils/useBackKey";
import { getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { OopsErrorView } from "../components/OopsErrorView";

export interface ApiErrorProps {
  customTitle?: string;
  customMessage?: string;
  retryAction?(): void;
  /** Without the button, the customer can't close the page. */
  isHideTopbarBackButton?: boolean;
  isHideBottomTabs?: boolean;
}

interface Props extends ApiErrorProps, TopBarProps {
  componentId: string;
}

/** An error page that tries again when the customer leaves it, or comes back to the app. */
export function ApiErrorScreen(props: Props) {
  const { componentId, mergeTopNavBarOptions, isHideTopbarBackButton = false, retryAction } = props;
  const foregroundTime = useSelector(getForegroundTime);
  // Keeps the time of the first render. The effect below also runs on mount, and without this
  // comparison it would close the page at once.
  const firstForegroundTime = useRef(foregroundTime);

  const retryAndClose = useEffectEvent(() => {
    retryAction?.();
    pop(componentId);
  });

  useEffect(() => {
    if (foregroundTime !== firstForegroundTime.current) retryAndClose();
  }, [foregroundTime]);

  useEffect(() => {
    const icon = getIcon({ name: { iosName: "chevron-back", androidName: "arrow-back-ios" } });
    const leftButtons = isHideTopbarBackButton ? [] : [{ id: "backBtn", icon }];
    mergeOptions({ componentId, mergeTopNavBarOptions }, { topBar: { leftButtons, onPress: () => retryAndClose() } });
  }, [componentId, mergeTopNavBarOptions, isHideTopbarBackButton]);

  // When the back button is hidden, the key neither retries nor closes. A new foreground time
  // still does both.
  useBackKey(() => !isHideTopbarBackButton && retryAndClose());

  return <OopsErrorView customTitle={props.customTitle} customMessage={props.customMessage} />;
}
