// Wraps a screen so that it hands a waiting link to the link saga as soon as it's in front. The splash screen takes no
// links, because nothing could open there.
import { useEffect } from "react";
import { CLEAR_DEEPLINK } from "@/framework/actionTypes";
import type { ScreenInfo } from "@/framework/navigation/screenInfo";
import { store } from "@/framework/store/storeIndex";
import { processDeeplink } from "@/framework/system/requests";
import { getDeepLink, getDeepLinkOrigin, isConnected } from "@/framework/system/systemSelectors";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { createWrapper } from "@/framework/wrappers/wrapper";
import { isInFront } from "@/platform/navigation/navigation";
import { linkQuery } from "@/src/utils/linkQuery";
import { mustLinkWait } from "../mustLinkWait";

interface Props {
  componentId: string;
  /** The link that opened this screen. If the same link comes again while the screen is in front, it's ignored. */
  processedDeepLink?: string;
}

function processLink(url: string, componentId: string): void {
  const target = linkQuery(url)("componentId") || componentId;
  store.dispatch(processDeeplink({ componentId: target, url, isForceRedirect: true, triggeredBy: "render" }));
}

function useWaitingLink({ componentId, processedDeepLink }: Props): void {
  useEffect(() => {
    let lastProcessed: string | null = null;
    // Reads the store directly. A repeated link is removed and set again at once, which no render would notice.
    const checkLink = () => {
      const state = store.getState();
      const link = getDeepLink(state);
      if (!link) lastProcessed = null;
      if (!link || link === lastProcessed || link.startsWith("trackplayer")) return;
      if (!isInFront(componentId)) return;
      if (!isConnected(state) || mustLinkWait(link, getDeepLinkOrigin(state, link))) return;
      if (link === processedDeepLink) {
        store.dispatch({ type: CLEAR_DEEPLINK });
        return;
      }
      lastProcessed = link;
      processLink(link, componentId);
    };
    checkLink();
    return store.subscribe(checkLink);
  }, [componentId, processedDeepLink]);
}

export const withDeepLink = createWrapper("withDeepLink", (Screen) => {
  const isSplash = (Screen as Partial<ScreenInfo>).screenId === DEFAULT_SCREEN_NAME;
  if (isSplash) return (props) => <Screen {...props} />;
  return function WithDeepLink(props: Props) {
    useWaitingLink(props);
    return <Screen {...props} />;
  };
});
