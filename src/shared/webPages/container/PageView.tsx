// The page itself, with what stands in its place while it loads and when it can't.
import { useCallback, useLayoutEffect, useState } from "react";
import { View } from "react-native";
import { renewLastAccess } from "@/framework/system/idleTime";
import { t } from "@/framework/texts";
import type { TopBarState } from "@/framework/wrappers/topBarOptions";
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { useScreenAnnouncement } from "@/platform/accessibility/useScreenAnnouncement";
import { os } from "@/platform/device/os";
import { blockTaps } from "@/platform/input/TapBlocker";
import { markHandled } from "@/platform/markHandled";
import { isInFront } from "@/platform/navigation/navigation";
import {
  type WebSource,
  WebView,
  type WebViewEvent,
  type WebViewHandle,
  type WebViewProps,
} from "@/platform/webView/WebView";
import { LoadingView } from "@/src/components/LoadingView";
import { NetworkErrorView } from "@/src/components/NetworkErrorView";
import { postponeLock } from "@/src/utils/postponeLock";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { FloatingBackButton } from "./FloatingBackButton";
import { openDownload } from "./pageDocument";
import { hasWayBack } from "./topBar";
import { useFailure } from "./useFailure";
import { useReload } from "./useReload";
import "../texts";

interface Props {
  ref(handle: WebViewHandle | null): void;
  componentId: string;
  /** None: there is nothing to show. */
  source: WebSource | undefined;
  isLoading: boolean;
  userAgent: string;
  scrollEnabled: boolean;
  events: Partial<WebViewProps>;
  /** Before the page loads again. True: it has got another address, and loads by that. */
  renew?(): boolean;
  topBar: TopBarState | undefined;
  /** Missing where the screen has another way back than the top bar. */
  onBack?(): void;
  /** Where there is no page that could be loaded again. */
  onReload?(): void;
  /** The customer is done with a file that has come in place of a page. */
  onFileClose?(): void;
}

/** Android calls a page without a title by its address, with all that stands in it. */
const nameOf = ({ url, title = "" }: WebViewEvent): string => (title.includes(url.split("/")[2] || url) ? "" : title);

export function PageView({
  ref,
  componentId,
  source,
  isLoading,
  events,
  renew,
  topBar,
  onBack,
  onReload,
  onFileClose,
  ...page
}: Props) {
  const { view, lost, notice, reload } = useReload(componentId, renew);
  const { hasFailed, watched } = useFailure(events);
  const [name, setName] = useState("");
  // VoiceOver reads a page that has come.
  useScreenAnnouncement(os() === "ios" || topBar?.title.text ? "" : name);
  const take = useCallback(
    (handle: WebViewHandle | null) => {
      view.current = handle;
      ref(handle);
    },
    [ref, view],
  );
  const renderError = () => (
    <NetworkErrorView
      buttonText={t("UI_RELOAD_BUTTON")}
      // The network has nothing to do with it.
      customMessage={source ? undefined : t("UI_PAGE_MISSING")}
      onReload={onReload ?? (() => markHandled(reload()))}
    />
  );
  const end = (event: WebViewEvent) => {
    notice();
    watched.onTerminated?.(event);
  };
  const isCovered = isLoading || lost === "waits";
  // Who still taps what has led here hasn't seen the page's buttons yet.
  useLayoutEffect(() => {
    if (!isCovered) return;
    return () => {
      if (isInFront(componentId)) blockTaps();
    };
  }, [isCovered, componentId]);
  // A page that has failed can't lead the customer out.
  const isTrap = (!source || hasFailed) && !hasWayBack(topBar);
  return (
    <View style={styles.page}>
      {isTrap && onBack && <FloatingBackButton topBar={topBar} onPress={onBack} />}
      {isCovered && <LoadingView />}
      {source && (
        <WebView
          {...page}
          {...watched}
          ref={take}
          onTerminated={end}
          onLoad={(event) => {
            watched.onLoad?.(event);
            setName(nameOf(event));
          }}
          onDownload={(url) => {
            events.onDownload?.(url);
            if (url !== undefined && isInFront(componentId))
              openDownload(url, { userAgent: page.userAgent, onClose: onFileClose });
            else onFileClose?.();
          }}
          onTouch={renewLastAccess}
          onTyping={() => isInFront(componentId) && postponeLock("writing")}
          mayUseDevices={isTrustedAddress}
          source={source}
          style={styles.webView}
          downloadTexts={{ begun: t("UI_FILE_COMES"), refused: t("UI_FILE_REFUSED") }}
          renderError={renderError}
        />
      )}
      {(!source || lost === "asks") && renderError()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Fully opaque, some Android phones draw pages wrongly or crash.
  webView: { flex: 1, opacity: 0.99 },
});
