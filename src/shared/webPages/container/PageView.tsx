// The web view, with its loading view and its error message.
import { useCallback, useLayoutEffect, useState } from "react";
import { View } from "react-native";
import { recordActivity } from "@/framework/system/idleTime";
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
  /** Undefined shows the error message instead. */
  source: WebSource | undefined;
  isLoading: boolean;
  userAgent: string;
  scrollEnabled: boolean;
  events: Partial<WebViewProps>;
  /** See `PageSource.renew`. */
  renew?(): boolean;
  topBar: TopBarState | undefined;
  /** Missing if the screen draws its own back button. */
  onBack?(): void;
  /** Called by the reload button, instead of the usual reload. Only set while there is no page. */
  onReload?(): void;
  /** Called when the customer closes a file that came instead of a page, or if the app doesn't show that file. */
  onFileClose?(): void;
}

/** Returns the page's title, or "" if it has none: Android then gives the address as title, with its parameters. */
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
  // iOS: VoiceOver reads a new page by itself.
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
      // Without a source there is nothing to load, so the message mustn't blame the network.
      customMessage={source ? undefined : t("UI_PAGE_MISSING")}
      onReload={onReload ?? (() => markHandled(reload()))}
    />
  );
  const end = (event: WebViewEvent) => {
    notice();
    watched.onTerminated?.(event);
  };
  const isCovered = isLoading || lost === "waits";
  // When the loading view goes, a second tap on the last link would hit a button of the new page.
  useLayoutEffect(() => {
    if (!isCovered) return;
    return () => {
      if (isInFront(componentId)) blockTaps();
    };
  }, [isCovered, componentId]);
  // A failed page has no links, so the customer needs a back button.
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
          onTouch={recordActivity}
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
  // With an opacity of 1, some Android phones draw pages wrongly or crash.
  webView: { flex: 1, opacity: 0.99 },
});
