// Wraps a screen so that an error page covers it while there is no network. A screen that opens meanwhile is only
// mounted when the network is back, unless it has `beginsWithoutNetwork`.
import { useCallback, useState } from "react";
import { useSelector } from "react-redux";
import type { ScreenInfo } from "@/framework/navigation/screenInfo";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { appStart } from "@/framework/system/appActions";
import { isFilled } from "@/framework/system/isFilled";
import { getAppConfigError } from "@/framework/system/moduleConfigSelectors";
import { isConnected } from "@/framework/system/systemSelectors";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { createWrapper } from "@/framework/wrappers/wrapper";
import { NetworkErrorView } from "@/src/components/NetworkErrorView";
import { useTemporaryStatusBar } from "@/src/utils/useStatusBar";
import { onUpdateSystemIsConnected } from "../updateIsConnected";
import { KeepMounted } from "./KeepMounted";

interface Props extends Partial<TopBarProps> {
  componentId: string;
}

const readNetwork = () => onUpdateSystemIsConnected(store.dispatch);

async function retry(): Promise<void> {
  await readNetwork();
  const state = store.getState();
  // The configuration may have failed to load without network. Then the app has to start again.
  if (isConnected(state) && isFilled(getAppConfigError(state))) store.dispatch(appStart());
}

function NoNetwork({ componentId, topNavBarState }: Props) {
  useTemporaryStatusBar(componentId, topNavBarState?.visible ? "light" : "dark");
  return <NetworkErrorView onPressOK={retry} />;
}

export const withNetworkError = createWrapper("withNetworkError", (Screen) => {
  const { beginsWithoutNetwork = false } = Screen as Partial<ScreenInfo>;
  return function WithNetworkError(props: Props) {
    useScreenEvents(props.componentId, { componentDidAppear: readNetwork });
    const hasNetwork = useSelector(isConnected);
    const [isMounted, setIsMounted] = useState(hasNetwork || beginsWithoutNetwork);
    if (hasNetwork && !isMounted) setIsMounted(true);
    const [isUncovered, setIsUncovered] = useState(false);
    if (hasNetwork && isUncovered) setIsUncovered(false);
    /** Uncovers the screen although there is no network, so that the customer can return to what they have written. */
    const showWithoutNetwork = useCallback(() => setIsUncovered(true), []);
    const isCovered = !hasNetwork && !isUncovered;
    return (
      <>
        {isCovered && <NoNetwork {...props} />}
        {isMounted && (
          <KeepMounted isCovered={isCovered}>
            <Screen {...props} showWithoutNetwork={showWithoutNetwork} />
          </KeepMounted>
        )}
      </>
    );
  };
});
