// The page itself, with what stands in its place while it loads and when it can't.
import { useCallback } from "react";
import { View } from "react-native";
import { renewLastAccess } from "@/framework/system/idleTime";
import { t } from "@/framework/texts";
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { isInFront } from "@/platform/navigation/navigation";
import { quiet } from "@/platform/quiet";
import { type WebSource, WebView, type WebViewEvent, type WebViewHandle, type WebViewProps } from "@/platform/WebView";
import { LoadingView } from "@/src/components/LoadingView";
import { NetworkErrorView } from "@/src/components/NetworkErrorView";
import { holdLockOff } from "@/src/utils/holdLockOff";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { useReload } from "./useReload";
import "../texts";

interface Props {
  ref(handle: WebViewHandle | null): void;
  componentId: string;
  source: WebSource | undefined;
  isLoading: boolean;
  userAgent: string;
  scrollEnabled: boolean;
  events: Partial<WebViewProps>;
  /** Before the page loads again. True: it has got another address, and loads by that. */
  renew?(): boolean;
  /** Where there is no page that could be loaded again. */
  onReload?(): void;
}

export function PageView({ ref, componentId, source, isLoading, events, renew, onReload, ...page }: Props) {
  const { view, lost, notice, reload } = useReload(componentId, renew);
  const take = useCallback(
    (handle: WebViewHandle | null) => {
      view.current = handle;
      ref(handle);
    },
    [ref, view],
  );
  const renderError = () => (
    <NetworkErrorView buttonText={t("UI_RELOAD_BUTTON")} onReload={onReload ?? (() => quiet(reload()))} />
  );
  const end = (event: WebViewEvent) => {
    notice();
    events.onTerminated?.(event);
  };
  return (
    <View style={styles.page}>
      {(isLoading || lost === "waits") && <LoadingView />}
      {source && (
        <WebView
          {...page}
          {...events}
          ref={take}
          onTerminated={end}
          onTouch={renewLastAccess}
          onTyping={() => isInFront(componentId) && holdLockOff("writing")}
          mayUseDevices={isTrustedAddress}
          source={source}
          style={styles.webView}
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
